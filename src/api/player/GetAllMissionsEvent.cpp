#include "api/player/GetAllMissionsEvent.h"

#include "config/modes/AchievementConfManager.h"
#include "config/modes/AcvBaseConf.h"
#include "game/player/PlayerData.h"
#include "game/player/QELAchievementData.h"

namespace {

constexpr int pointsAchievement = 15;  // counts achievement points

bool succeeded(const std::shared_ptr<JsonMap>& reply) {
  return reply && reply->get("ret").as<bool>();
}

void readProgress(const JsonValue& entries, const PlayerManager::Achievements& known) {
  if (!entries.list()) return;
  for (const JsonValue& entry : *entries.list()) {
    if (!entry.map()) continue;
    const auto number = [&](const char* key) {
      return ZVSnsEvent::jsEmptyToInt(entry.map()->get(key));
    };
    const std::shared_ptr<QELAchievementData> mission = known.get(number("id"));
    if (!mission) continue;
    mission->CurrentValue = number("value");
    mission->CompletedStep = number("compelete_lv");
  }
}

}  // namespace

DESCRIBE(GetAllMissionsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetAllMissionsEvent::getData() { SetMissionDatas(RecvData()); }

void GetAllMissionsEvent::SetMissionDatas(const std::shared_ptr<JsonMap>& map) {
  if (!succeeded(map)) return;
  PlayerManager& manager = *PlayerManager::instance();
  readProgress(map->get("data"), manager.achievements);
  // The points earned since the server was last told are not lost.
  const std::shared_ptr<QELAchievementData> points = manager.achievements.get(pointsAchievement);
  const int earned = manager.Player->GetAcheivePoint();
  if (!points || points->CurrentValue >= earned) return;
  points->CurrentValue = earned;
  points->isDirty = true;
}

DESCRIBE(GetAllNewerMissionsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetAllNewerMissionsEvent::getData() { SetNewerMissionDatas(RecvData()); }

void GetAllNewerMissionsEvent::SetNewerMissionDatas(const std::shared_ptr<JsonMap>& map) {
  const JsonValue data = succeeded(map) ? map->get("data") : JsonValue();
  if (!data.map()) return;
  PlayerManager& manager = *PlayerManager::instance();
  const JsonValue missions = data.map()->get("mission");
  readProgress(missions, manager.recAchievements);
  manager.curRecAchieveIndex = jsEmptyToInt(data.map()->get("cur_index"));
  if (!missions.list() || !missions.list()->empty()) return;
  for (const auto& row : Conf::AchievementConfManager::Instance()->cnf_recachievement_cnfs) {
    row->showTips = row->showCompleteTips = -1;
  }
}

DESCRIBE(SetMissionEvent, ZVSnsEvent) { CONSTANTS(api_name); }

bool SetMissionEvent::setData() {
  JsonList changed = mMissions.take(PlayerManager::instance()->achievements);
  if (changed.empty()) return false;
  addJsonData("mission_list", std::move(changed));
  return true;
}

void SetMissionEvent::decode() {
  ZVSnsEvent::decode();
  if (CodeErr() != 0) mMissions.giveBack();
}

DESCRIBE(SetNewerMissionsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

bool SetNewerMissionsEvent::setData() {
  const PlayerManager& manager = *PlayerManager::instance();
  JsonList changed = mMissions.take(manager.recAchievements);
  const bool any = !changed.empty();
  if (any) addJsonData("mission_list", std::move(changed));
  addJsonData("cur_index", manager.curRecAchieveIndex);
  return any;
}

void SetNewerMissionsEvent::decode() {
  ZVSnsEvent::decode();
  if (CodeErr() != 0) mMissions.giveBack();
}
