// The layouts that players keep: three of the home, one for the alliance war, one for the
// championship.
#include "backend/operations/Uploads.h"
#include "engine/store/Files.h"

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
  const json& map = call.asked.at("mapSetting");
  if (!map.is_array()) throw Refusal{-1, "a layout is a list"};
  needNumbers(map, {"uniqueID", "leftTopPos"});
  layout(call, kind) = map;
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
