/*
 * Changes what a player owns directly in his json, and holds small helpers for other operations:
 * reading the names of resources in tables, refilling energy by the clock, numbering, and drawing
 * by chance. Resources that the role does not have yet count as 0.
 */
#include "backend/operations/Resources.h"

#include <numeric>
#include <random>

#include "backend/TableRows.h"
#include "game/player/Resource.h"

json resources(const json& player) {
  json totals;
  for (const char* name : {"gem", "oil", "iron", "gold", "arena_coin", "pet_coin"}) {
    totals[name] = player["role"].value(name, 0);
  }
  return totals;
}

void pay(json& player, const std::string& resource, int price, int tooFew) {
  json& role = player["role"];
  const int owned = role.value(resource, 0);
  // Taking away a negative price would add to what is owned. Both refusals come before anything
  // changes.
  if (price < 0) throw Refusal{-1, "nobody is paid for buying"};
  if (owned < price) throw Refusal{tooFew, fmt::format("{} {} are not enough", owned, resource)};
  role[resource] = owned - price;
}

void earn(json& player, const std::string& resource, int number) {
  json& owned = player["role"][resource];
  // Added as doubles, so that two large numbers do not overflow an int before toInt gets the sum.
  owned = num::toInt((owned.is_null() ? 0.0 : owned.get<double>()) + number);
}

void earnLater(json& player, const std::string& points, int number) {
  json& due = player["due"][points];
  due = (due.is_null() ? 0 : due.get<int>()) + number;
}

std::string resourceNamed(const json& inTable) {
  static const std::map<std::string, std::string> names = {
      {"Gold", "gold"}, {"Food", "oil"},    {"Iron", "iron"},
      {"Gem", "gem"},   {"Diamond", "gem"}, {"Arena_Coin", "arena_coin"}};
  static const std::map<int, std::string> numbers = {{RESOURCE_Gold, "gold"},
                                                     {RESOURCE_Food, "oil"},
                                                     {RESOURCE_Diamond, "gem"},
                                                     {RESOURCE_Iron, "iron"},
                                                     {RESOURCE_Arena_Coin, "arena_coin"}};
  if (inTable.is_number()) return numbers.at(inTable);
  // "RESOURCE_Food" becomes "Food", then "oil". An unknown name or number throws
  // std::out_of_range, not a Refusal.
  return names.at(text::replace(inTable.get<std::string>(), "RESOURCE_", ""));
}

float gemFactor(Call& call) {
  for (const json& row : tableRows(call.server.sample("tables/cnf_client_formulas.json"))) {
    if (row["category"] == "Res") return row.value("main_coefficient", 1.0f);
  }
  return 1;
}

void regainEnergy(Call& call, json& state, const char* kind) {
  state.update(call.server.sample("energy.json")[kind]);
  const int full = state["max_energy"], seconds = state["recover_time"];
  const auto time = static_cast<std::int64_t>(now());
  const int energy = state.value("energy_num", full);
  const auto last = state.value("last_recover_time", time);
  const auto gained = std::min<std::int64_t>((time - last) / std::max(1, seconds), full);
  if (energy + gained >= full) {
    // Energy above the maximum stays, but none is added to it.
    state.update({{"energy_num", std::max(energy, full)}, {"last_recover_time", time}});
  } else {
    // With 300 seconds for each and 700 gone, 2 are gained and the time moves on by 600; the other
    // 100 count towards the next one.
    state.update({{"energy_num", energy + gained}, {"last_recover_time", last + gained * seconds}});
  }
}

int nextNumber(json& last, int first) {
  last = last.is_null() ? first : last.get<int>() + 1;
  return last;
}

int dice(int below) {
  static std::mt19937 generator(std::random_device{}());
  return std::uniform_int_distribution(0, below - 1)(generator);
}

int draw(const std::vector<int>& weights) {
  // Weights 2, 3 and 5 give 0 to 9: a 4 passes the first, leaves 2 and stops at place 1. Their sum
  // must be above 0; a weight of 0 is never drawn.
  int left = dice(std::accumulate(weights.begin(), weights.end(), 0));
  int place = 0;
  while (left >= weights[place]) left -= weights[place++];
  return place;
}

json drawOther(const json& before, const std::function<json()>& draw) {
  json drawn = draw();
  // Ten draws at most: where all are alike, the same one comes back.
  for (int tries = 1; tries < 10 && drawn == before; ++tries) drawn = draw();
  return drawn;
}
