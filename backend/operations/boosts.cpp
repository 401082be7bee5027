// Working faster: boosts of buildings and of the common training queue, for the diamonds that
// cnf_client_productive names, and items that let waiting times pass at once.
#include "backend/TableRows.h"
#include "backend/operations/Items.h"
#include "backend/operations/Resources.h"

namespace {

// As the game numbers the kinds of boosts.
const std::map<int, std::string> boosts = {{2, "Duplation"}, {3, "Quatary"}, {4, "Octuple"}};

constexpr int everyLevel = 0;  // in the table; that of barracks does not matter

// The price depends on the level of what works faster. A boost that still runs is prolonged.
json boost(Call& call, json& running, int level) {
  const int kind = call.number("type");
  for (const json& row : tableRows(call.server.sample("tables/cnf_client_productive.json"))) {
    const int sold = row.value("buildingLv", everyLevel);
    const bool fits = sold == level || sold == everyLevel;
    if (!boosts.contains(kind) || row["type"] != boosts.at(kind) || !fits) continue;
    pay(call.player(), "gem", row["num"]);
    const auto time = std::int64_t(now());
    const bool runs = running.value("end_time", std::int64_t(0)) > time;
    const std::int64_t from = runs ? running["end_time"].get<std::int64_t>() : time;
    running.update({{"start_time", runs ? running["start_time"] : json(time)},
                    {"end_time", from + row["time"].get<int>()},
                    {"type", kind},
                    {"factor", row["factor"]}});
    return {{"item", running}, {"gem", call.player()["role"]["gem"]}};
  }
  throw Refusal{-1, fmt::format("no boost {} is sold at level {}", kind, level)};
}

json getBoosts(Call& call) { return {{"items", call.player()["accelerated"]}}; }

json& buildingOf(Call& call, const char* name) {
  json& buildings = call.player()["buildings"];
  const std::string id = call.text(name);
  if (!buildings.contains(id)) throw Refusal{-1, "the player has no building " + id};
  return buildings[id];
}

json boostBuilding(Call& call) {
  const json& building = buildingOf(call, "b_uid");
  json& all = call.player()["accelerated"];
  auto known = std::ranges::find_if(
      all, [&](const json& one) { return one["acc_id"] == building["build_id"]; });
  if (known == all.end()) {
    all.push_back({{"acc_id", building["build_id"]}});
    known = std::prev(all.end());
  }
  return boost(call, *known, building.value("level", 1));
}

// All barracks work faster, so their level does not matter.
json boostTraining(Call& call) {
  json& running = call.player()["training"]["acc_data"];
  if (running.is_null()) running = {{"acc_id", -1}};
  return boost(call, running, everyLevel);
}

// Items

// One of those that the game's constant names.
json use(Call& call, const char* kinds) {
  const json guid = call.asked.at("item_guid");
  const std::string code = itemOf(call, guid)["item_code"];
  const std::vector<std::string> known = text::split(constantOf(call.server, kinds), '|');
  if (std::ranges::find(known, code) == known.end()) throw Refusal{-1, code + " is of no use here"};
  return take(call, guid, 1);
}

json shortenConstruction(Call& call) {
  json& building = buildingOf(call, "build_id");
  const auto end = building.value("update_end_time", std::int64_t(0));
  if (end <= std::int64_t(now())) throw Refusal{-1, "nothing is being built there"};
  const json item = itemOf(call, call.asked.at("item_guid"));
  const int seconds = rowOf(call, item["item_code"]).value("time", 0);
  const json left = use(call, "upgrade_acc_codes");
  building["update_end_time"] = std::max(end - seconds, std::int64_t(now()));
  return {{"item", left}, {"build_list", json::array({building})}};
}

// The game itself puts the soldiers into the camps. Should it end before, they have been trained
// long since at its next start.
json finishTraining(Call& call) {
  const json left = use(call, "training_card_code");
  json& player = call.player();
  const std::string building = call.text("build_id");  // none for the queue that all barracks share
  const bool isOwn = player["buildings"].contains(building);
  (isOwn ? player["buildings"][building] : player["training"])["train_start_time"] = 0;
  return {{"item", left}};
}

json endWaitForTroops(Call& call) {
  json& castle = buildingOf(call, "build_id");
  const json left = use(call, "empire_acc_code");
  castle["last_request_time"] = 0;
  return {{"item", left}};
}

const Operations boostOperations{
    {"api.getAccBuildings", getBoosts},        {"api.accBuilding", boostBuilding},
    {"train.accTrainingQueue", boostTraining}, {"build.accConstruction", shortenConstruction},
    {"build.accTraining", finishTraining},     {"build.accSupport", endWaitForTroops},
};

}  // namespace
