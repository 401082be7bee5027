#include "api/base/SetAndDeleteBuildDatas.h"

#include "config/buildings/BuildingConf.h"
#include "game/layouts/QELDataManager.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"

namespace {

PlayerData& recordOf(bool isPlayer) {
  const PlayerManager& players = *PlayerManager::instance();
  return *(isPlayer ? players.Player : players.Opponent);
}

JsonList takeRemoved(PlayerData& owner) {
  const std::vector<int> ids = std::exchange(owner.deleteBuildingList, {});
  return {ids.begin(), ids.end()};
}

// None when nothing has changed.
JsonValue changedBuildings(bool isPlayer) {
  const auto layout = QELDataManager::instance()->SaveToString(false, isPlayer);
  return layout ? layout->get("map") : JsonValue();
}

}  // namespace

DESCRIBE(SetAndDeleteBuildDatas::StableBuildsConf) { FIELDS(stableDefenseBuilds); }

const std::vector<QELObjectID>& SetAndDeleteBuildDatas_StableBuildsConf::StableIds() {
  if (!mStableIds) mStableIds = Conf::BuildingConf::SplitIds(stableDefenseBuilds);
  return *mStableIds;
}

bool SetAndDeleteBuildDatas_StableBuildsConf::IsStable(QELObjectID id) {
  return std::ranges::count(StableIds(), id) > 0;
}

DESCRIBE(GetAllBuildDataEvent, ZVSnsEvent) {
  FIELDS(build_data);
  CONSTANTS(api_name);
}

void GetAllBuildDataEvent::setData(bool isPlayer) {
  if (!isPlayer) addJsonData("uid", recordOf(false).GUID);
}

void GetAllBuildDataEvent::getData() { build_data = RecvData(); }

DESCRIBE(SetAndDeleteBuildDatas, ZVSnsEvent) { CONSTANTS(api_name); }

bool SetAndDeleteBuildDatas::setData(bool isPlayer) {
  return SetSetAndDeleteBuildData(*SendData(), isPlayer);
}

bool SetAndDeleteBuildDatas::SetSetAndDeleteBuildData(JsonMap& map, bool isPlayer) {
  PlayerData& owner = recordOf(isPlayer);
  SetJsonData(map, "uid", owner.GUID);
  const bool removed = !owner.deleteBuildingList.empty();
  if (removed) SetJsonData(map, "build_ids", takeRemoved(owner));
  const JsonValue changed = changedBuildings(isPlayer);
  if (!changed.list()) return removed;
  SetJsonData(map, "build_list", changed);
  return true;
}

std::shared_ptr<JsonMap> SetAndDeleteBuildDatas::NewSetAndDeleteBuildData(bool isPlayer) {
  auto map = std::make_shared<JsonMap>();
  SetSetAndDeleteBuildData(*map, isPlayer);
  return map;
}

DESCRIBE(SetBuildDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

bool SetBuildDataEvent::setData(bool isPlayer) {
  if (!isPlayer) addJsonData("uid", recordOf(false).GUID);
  const JsonValue changed = changedBuildings(isPlayer);
  if (!changed.list()) return false;
  addJsonData("build_list", changed);
  return true;
}

DESCRIBE(DeleteBuildingEvent, ZVSnsEvent) { CONSTANTS(api_name); }

bool DeleteBuildingEvent::setData(bool isPlayer) {
  PlayerData& owner = recordOf(isPlayer);
  addJsonData("uid", owner.GUID);
  if (owner.deleteBuildingList.empty()) return false;
  addJsonData("build_ids", takeRemoved(owner));
  return true;
}
