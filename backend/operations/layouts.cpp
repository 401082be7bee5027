// The layouts that players keep: three of the home, one for the alliance war, one for the
// championship.
#include "backend/Accepted.h"
#include "backend/Gate.h"
#include "backend/TableRows.h"
#include "backend/operations/Battles.h"
#include "engine/store/Files.h"
#include "game/layouts/BasePlan.h"
#include "game/objects/QELObjectID.h"

namespace {

json& layout(Call& call, const char* kind) {
  const int slot = call.number("slot");
  if (slot < 0 || slot > 2) throw Refusal{-1, fmt::format("there is no layout {}", slot)};
  return call.player()["layouts"][fmt::format("{}{}", kind, slot)];
}

json read(Call& call, const char* kind) {
  const json& kept = layout(call, kind);
  return kept.is_array() ? json{{"mapSetting", kept}} : json::object();
}

json keep(Call& call, const char* kind) {
  layout(call, kind) = acceptAll(accepted::place, call.asked.at("mapSetting"), gate::largestCity);
  return json::object();
}

// The level editor's proposal for the base of new players, for whoever looks after this server.
json keepDefaultLevel(Call& call) {
  call.needDeveloper();
  const json map = {{"map", call.asked.at("map")}};
  if (!Files::write(call.server.data + "/default_level.json", map.dump(2) + "\n"))
    throw std::runtime_error("the level cannot be kept");
  return json::object();
}

using BasePlan::mapWidth;

// The cells that buildings and the flags of guarding heroes stand on.
class Ground {
 public:
  explicit Ground(Call& call) {
    for (const char* const name : {"cnf_client_noattacks", "cnf_client_attacks"}) {
      for (const json& row : tableRows(call.server.sample(fmt::format("tables/{}.json", name))))
        widths_[row["id"]] = row.value("buildingWidth", 1);
    }
  }
  void put(json& thing, int place) {
    const int width = widthOf(thing);
    thing["position"] = place;
    for (int i = 0; i < width * width; ++i) taken_.insert(place + i % width + i / width * mapWidth);
  }
  // Where it stands, or else at the next free place.
  void putNear(json& thing) {
    const int home = thing["position"];
    int place = home;
    for (int further = 1; !isFree(thing, place) && further < mapWidth * mapWidth; ++further)
      place = (home + further) % (mapWidth * mapWidth);
    put(thing, place);
  }

 private:
  bool isFree(const json& thing, int place) {
    const int width = widthOf(thing), x = place % mapWidth, y = place / mapWidth;
    if (place < 0 || x + width > mapWidth || y + width > mapWidth) return false;
    for (int i = 0; i < width * width; ++i) {
      if (taken_.contains(place + i % width + i / width * mapWidth)) return false;
    }
    return true;
  }
  int widthOf(const json& thing) {
    const int kind = thing.value("build_type", int(BID_RallyPoint));
    const auto width = widths_.find(enumText(QELObjectID(kind)));
    return width == widths_.end() ? 1 : width->second;
  }
  std::map<std::string, int> widths_;
  std::set<int> taken_;
};

// What was built since, and who guards since then, stands where it does at home or near there. A
// building can have the number of one that is gone, so the kind has to fit, too.
void layOut(Call& call, json& buildings, json& heroes, const json& layout) {
  std::vector<json*> guards;
  for (json& hero : heroes) {
    if (hero.value("position", -1) != -1) guards.push_back(&hero);
  }
  Ground ground(call);
  std::set<const json*> placed;
  const auto put = [&](json& thing, const json& row) {
    ground.put(thing, row.at("leftTopPos"));
    placed.insert(&thing);
  };
  for (const json& row : layout) {
    const auto building = buildings.find(row.at("uniqueID").dump());
    if (building != buildings.end() && building->at("build_type") == row.value("objectID", 0))
      put(*building, row);
    for (json* const hero : guards) {
      if (hero->at("hero_id") == row.value("heroId", 0)) put(*hero, row);
    }
  }
  for (json& building : buildings) {
    if (!placed.contains(&building)) ground.putNear(building);
  }
  for (json* const hero : guards) {
    if (!placed.contains(hero)) ground.putNear(*hero);
  }
}

const Operations layouts{
    {"setting.uploadMapData", keepDefaultLevel},
    {"map.getHomeMapSettingSlot", [](Call& call) { return read(call, "home"); }},
    {"map.saveHomeMapSettingSlot", [](Call& call) { return keep(call, "home"); }},
    {"map.getUnionWarMapSetting", [](Call& call) { return read(call, "war"); }},
    {"map.saveUnionWarMapSetting", [](Call& call) { return keep(call, "war"); }},
    {"map.saveAndApplyUnionWarMapSetting", [](Call& call) { return keep(call, "war"); }},
    {"map.getChampionMapSetting", [](Call& call) { return read(call, "champion"); }},
    {"map.saveChampionMapSetting", [](Call& call) { return keep(call, "champion"); }},
    {"map.saveAndApplyChampionMapSetting", [](Call& call) { return keep(call, "champion"); }},
};

}  // namespace

json baseFor(Call& call, const std::string& uid, const char* battle) {
  json base = opponentOf(call, uid);
  const json* const player = call.server.players.look(uid);
  const json kept = player ? player->value("layouts", json::object()) : json::object();
  if (const json layout = kept.value(battle, json()); layout.is_array())
    layOut(call, base["map"], base["hero_list"], layout);
  base["map"] = listOf(base["map"]);
  return base;
}
