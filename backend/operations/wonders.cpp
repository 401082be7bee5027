// The wonders that stand on a map of their own. What alliance challenges bring builds them, step by
// step: cnf_client_wonders has the steps, alliances.json what a star is worth.
#include "backend/TableRows.h"
#include "backend/operations/Alliances.h"
#include "backend/operations/Battles.h"
#include "backend/operations/Uploads.h"
#include "game/layouts/BasePlan.h"
#include "game/objects/QELObjectID.h"

namespace {

json stepOf(Call& call, const json& wonder) {
  for (const json& row : tableRows(call.server.sample("tables/cnf_client_wonders.json"))) {
    if (row["wonder_id"] == wonder["wonder_id"].dump() && row["level"] == wonder["level"])
      return row;
  }
  throw Refusal{-1, "there is no wonder " + wonder["wonder_id"].dump()};
}

// All of them, up to a level. They stand side by side in the middle of the map, where any screen
// shows them; the game finds a place for those that have none.
json newWonders(Call& call, int most) {
  using BasePlan::mapWidth;
  static const std::map<int, int> places = {{1, 15 + 21 * mapWidth}, {2, 25 + 16 * mapWidth}};
  std::map<int, json> wonders;
  for (const json& row : tableRows(call.server.sample("tables/cnf_client_wonders.json"))) {
    const int id = std::stoi(row["wonder_id"].get<std::string>());
    if (row["level"] > most) continue;
    wonders[id] = {{"build_id", BID_Wonder + id - 1},
                   {"build_type", int(BID_Wonder)},
                   {"level", row["level"]},
                   {"position", places.contains(id) ? places.at(id) : 0},
                   {"status", 1},
                   {"wonder_id", id},
                   {"exp", 0},
                   {"percent", 0}};
  }
  json map = json::array();
  for (const auto& [id, wonder] : wonders) map.push_back(wonder);
  return {{"gold", 0}, {"silver", 0}, {"map", map}};
}

json& wondersOf(Call& call, json& player) {
  json& wonders = player["wonders"];
  if (wonders.is_null()) wonders = newWonders(call, 0);  // the bare ground
  return wonders;
}

json getWonders(Call& call) {
  const std::string owner = call.text("uid");
  const json wonders = isComputer(owner)
                           ? newWonders(call, opponentOf(call, owner).value("town", 1) / 2)
                           : wondersOf(call, call.named());
  return {{"currency", {{"wonder_gold", wonders["gold"]}, {"wonder_sliver", wonders["silver"]}}},
          {"map", wonders["map"]}};
}

// Everything that is there goes into it, up to the next level.
json buildWonder(Call& call) {
  json& wonders = wondersOf(call, call.player());
  for (json& wonder : wonders["map"]) {
    if (wonder["build_id"] != call.number("build_id")) continue;
    const json step = stepOf(call, wonder);
    const int price = step["upgrade_cost"];
    json& purse = wonders[step["upgrade_type"] == "RESOURCE_Wonder_Gold" ? "gold" : "silver"];
    const int part = std::min(purse.get<int>(), price - wonder["exp"].get<int>());
    if (part < 1) throw Refusal{-30005, "nothing is there to build with"};
    purse = purse.get<int>() - part;
    const int gathered = wonder["exp"].get<int>() + part;
    const bool done = gathered == price;
    wonder.update({{"exp", done ? 0 : gathered},
                   {"percent", done ? 0 : gathered * 100 / price},
                   {"level", wonder["level"].get<int>() + done}});
    return {{"currency", {{"wonder_gold", wonders["gold"]}, {"wonder_silver", wonders["silver"]}}},
            {"build_data", wonder}};
  }
  throw Refusal{-1, "the player has no such wonder"};
}

// Only where they stand is the game's to say.
json moveWonders(Call& call) {
  json& map = wondersOf(call, call.player())["map"];
  for (const json& moved : call.asked.at("map")) {
    for (json& wonder : map) {
      if (wonder["build_id"] == moved.at("build_id")) putThere(wonder, moved, {"position"});
    }
  }
  return json::object();
}

const Operations wonders{
    {"wonder.getPlayerStatus", getWonders},
    {"wonder.enhanceItem", buildWonder},
    {"wonder.saveWonderBuilding", moveWonders},
};

}  // namespace

void addWonderCoins(Call& call, int stars) {
  json& wonders = wondersOf(call, call.player());
  const json worth = call.server.sample("alliances.json")["wonders"];
  for (const auto& [coin, number] : worth.items()) {
    wonders[coin] = wonders[coin].get<int>() + stars * number.get<int>();
  }
}
