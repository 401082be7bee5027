/*
 * Loads a whole base and uploads changes to one, for the player or the opponent. Loading converts
 * the reply to the local format and checks its town centers before the player's data is replaced.
 * For uploads, PlayerChanges gathers removed buildings, present ones or both into the request's
 * map, and its any() tells the caller whether sending is worthwhile. Since gathering changes what
 * counts as uploaded, a filled request should really be sent.
 */
#include "api/base/SetAndDeleteBuildDatas.h"

#include "api/player/PlayerChanges.h"
#include "config/buildings/BuildingConf.h"
#include "game/AtHand.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "net/session/SnsGlobal.h"

namespace {

const PlayerData& recordOf(bool isPlayer) {
  const PlayerManager& players = *PlayerManager::instance();
  return *(isPlayer ? players.Player : players.Opponent);
}

}  // namespace

DESCRIBE(SetAndDeleteBuildDatas::StableBuildsConf) { FIELDS(stableDefenseBuilds); }

const std::vector<QELObjectID>& SetAndDeleteBuildDatas_StableBuildsConf::StableIds() {
  // The text is split at the first question only; a later change to stableDefenseBuilds does not
  // reach the kept list.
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
  // Without a uid the request means the player's own base, so only the opponent's GUID is added.
  if (!isPlayer) addJsonData("uid", recordOf(false).GUID);
}

void GetAllBuildDataEvent::getData() { build_data = RecvData(); }

bool GetAllBuildDataEvent::TakeOwnBase() {
  if (CodeErr() != 0 || !RecvData()) return false;
  getData();
  // The conversion makes a map of its own for the player, while build_data goes on pointing at the
  // reply.
  const auto base =
      std::make_shared<JsonMap>(SnsGlobal::instance()->ToLocalBuildFormat(*build_data));
  const JsonValue buildings = base->get("map");
  const auto towns = std::ranges::count_if(*buildings.list(), [](const JsonValue& building) {
    return building.map()->get("build_type").as<int>() == BID_TownCenter;
  });
  if (towns > 1) Log::error("the player's base is not taken: it has {} town centers", towns);
  // Two town centers always refuse the base. None refuses it only if the map has a "damaged"
  // entry: 0 with that entry gives false, 0 without it is taken.
  if (towns > 1 || (base->contains("damaged") && towns == 0)) return false;
  ::player().BuildData = base;
  return true;
}

DESCRIBE(SetAndDeleteBuildDatas, ZVSnsEvent) { CONSTANTS(api_name); }

bool SetAndDeleteBuildDatas::setData(bool isPlayer) {
  return SetSetAndDeleteBuildData(*this, *SendData(), isPlayer);
}

bool SetAndDeleteBuildDatas::SetSetAndDeleteBuildData(ZVSnsEvent& upload, JsonMap& map,
                                                      bool isPlayer) {
  SetJsonData(map, "uid", recordOf(isPlayer).GUID);
  PlayerChanges changes(upload, map, isPlayer);
  changes.takeRemovedBuildings();
  changes.takeBuildings();
  return changes.any();
}

std::shared_ptr<JsonMap> SetAndDeleteBuildDatas::NewSetAndDeleteBuildData(ZVSnsEvent& upload,
                                                                          bool isPlayer) {
  auto map = std::make_shared<JsonMap>();
  // The result is dropped, and the map holds "uid" even when nothing changed, so a filled map is
  // no sign of changes.
  SetSetAndDeleteBuildData(upload, *map, isPlayer);
  return map;
}

DESCRIBE(SetBuildDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

bool SetBuildDataEvent::setData(bool isPlayer) {
  if (!isPlayer) addJsonData("uid", recordOf(false).GUID);
  PlayerChanges changes(*this, *SendData(), isPlayer);
  changes.takeBuildings();
  return changes.any();
}

DESCRIBE(DeleteBuildingEvent, ZVSnsEvent) { CONSTANTS(api_name); }

bool DeleteBuildingEvent::setData(bool isPlayer) {
  addJsonData("uid", recordOf(isPlayer).GUID);
  PlayerChanges changes(*this, *SendData(), isPlayer);
  changes.takeRemovedBuildings();
  return changes.any();
}
