// The campaign against the computer: energy, which comes back with time, and what was won.
#include "backend/TableRows.h"
#include "backend/operations/Battles.h"
#include "backend/operations/Goods.h"
#include "backend/operations/Heroes.h"
#include "backend/operations/Resources.h"
#include "game/rules/Prices.h"

namespace {

// With the energy that has come since somebody looked.
json& stagesOf(Call& call) {
  json& stages = call.player()["stages"];
  regainEnergy(call, stages, "campaign");
  stages["buy_energy_cost"] =
      call.server.sample("assets/data/LevelSaveData.json").at("m_EnergyCost");
  return stages;
}

json getStages(Call& call) { return stagesOf(call); }

json getEnergy(Call& call) {
  const json& stages = stagesOf(call);
  return {{"energy_num", stages["energy_num"]}, {"last_recover_time", stages["last_recover_time"]}};
}

json buyEnergy(Call& call) {
  json& stages = stagesOf(call);
  constexpr int tooFewGems = -2;
  if (stages["energy_num"] < stages["max_energy"]) {
    pay(call.player(), "gem", rules::withFactor(stages["buy_energy_cost"], gemFactor(call)),
        tooFewGems);
    stages["energy_num"] = stages["max_energy"];
  }
  return {{"energy_num", stages["energy_num"]}, {"gem", call.player()["role"]["gem"]}};
}

// Stars only rise. What was taken is the game's word, as in other battles.
json storeResult(Call& call, const char* list, const char* name) {
  json& stages = stagesOf(call);
  if (tellsOfFight(call)) {
    if (stages["energy_num"] < 1) throw Refusal{-1, "no energy is left"};
    stages["energy_num"] = stages["energy_num"].get<int>() - 1;
  }
  const std::string id = call.text(name);
  const int stars = std::clamp(call.number("star"), 0, 3);
  json& won = stages[list];
  const auto known = std::ranges::find_if(won, [&](const json& one) { return one["id"] == id; });
  if (known == won.end()) {
    won.push_back({{"id", id}, {"star", stars}});
  } else {
    (*known)["star"] = std::max((*known)["star"].get<int>(), stars);
  }
  for (const char* const resource : {"gold", "oil"})
    earn(call.player(), resource, std::max(0, call.number(resource)));
  const json& role = call.player()["role"];
  return {{"gold", role["gold"]},
          {"oil", role["oil"]},
          {"energy_num", stages["energy_num"]},
          {"items", json::array()},
          {"vipShop", vipShip(call)}};
}

json storeLevel(Call& call) { return storeResult(call, "level_data", "id"); }

int starsOf(Call& call, const std::string& challenge) {
  for (const json& one : call.player()["stages"]["challenge_data"]) {
    if (one["id"] == challenge) return one["star"];
  }
  return 0;
}

// A hero who has won all caves of his own gets places for artifacts, also without the rival's.
// Gives the heroes that changed.
json openPlaces(Call& call) {
  const json rows = tableRows(call.server.sample("tables/cnf_client_dungeons.json"));
  std::map<int, bool> allWon;
  for (const json& row : rows) {
    if (row["is_extra"] == 1) continue;
    const int hero = heroNamed(row["unlock_hero"]);
    allWon[hero] =
        allWon.try_emplace(hero, true).first->second && starsOf(call, row["challenge_id"]) > 0;
  }
  json changed = json::array();
  for (json& hero : call.player()["role"]["hero_list"]) {
    if (!allWon[hero["hero_id"]] || hero.value("extra_slot", 0) > 0) continue;
    hero["extra_slot"] = 2;
    changed.push_back(hero);
  }
  return changed;
}

// Nothing can be looted in caves. Instead each star brings its part of the reward, once.
json storeCave(Call& call) {
  const std::string id = call.text("challenge_id");
  const int before = starsOf(call, id);
  json reply = storeResult(call, "challenge_data", "challenge_id");
  const int stars = starsOf(call, id);
  for (const json& row : tableRows(call.server.sample("tables/cnf_client_dungeons.json"))) {
    const int gold = row["reward_num"].get<int>() * (stars - before) / 3;
    if (row["challenge_id"] != id || gold == 0) continue;
    earn(call.player(), "gold", gold);
    reply["gold"] = call.player()["role"]["gold"];
    reply["items"] = {{{"item_guid", fmt::format("{}*{}", id, stars)},  // only shown
                       {"item_code", "2100001"},
                       {"place", 2},
                       {"stack", gold}}};
  }
  reply["heros"] = openPlaces(call);
  return reply;
}

const Operations stages{
    {"api.getSinglePlayData", getStages},
    {"api.getSingleWorldData", getEnergy},
    {"api.buyEnergy", buyEnergy},
    {"api.setSingleLevelData", storeLevel},
    {"single.setChallengeLevelData", storeCave},
};

}  // namespace

// Older games tell only what they have won.
bool tellsOfFight(Call& call) {
  return std::ranges::any_of(std::array{"fought", "star", "gold", "oil", "iron", "gem"},
                             [&](const char* name) { return call.number(name) > 0; });
}
