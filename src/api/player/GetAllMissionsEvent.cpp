/*
 * Brings achievement progress from the backend into PlayerManager and uploads what has changed.
 * The getData methods pass their reply to static functions, which also accept a map obtained
 * elsewhere. Both groups of achievements share readProgress for reading and PlayerChanges for
 * collecting changes, with isDirty marking what the next upload has to carry.
 */
#include "api/player/GetAllMissionsEvent.h"

#include "api/player/PlayerChanges.h"
#include "config/modes/AchievementConfManager.h"
#include "config/modes/AcvBaseConf.h"
#include "game/player/PlayerData.h"
#include "game/player/QELAchievementData.h"

namespace {

constexpr int pointsAchievement = 15;  // counts achievement points

bool succeeded(const std::shared_ptr<JsonMap>& reply) {
  return reply && reply->get("ret").as<bool>();
}

// Updates only achievements that are already known: an unknown id is skipped, and one missing from
// the reply keeps its progress. isDirty is not touched, as values from the server need no upload.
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
  // Must follow readProgress, which would overwrite the value. If the server says 40 and the
  // player has earned 55, 55 is stored and marked dirty for upload; with 55 or more from the
  // server nothing changes.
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
  // A negative index from the server becomes 0.
  manager.curRecAchieveIndex = std::max(jsEmptyToInt(data.map()->get("cur_index")), 0);
  // The tips are reset only if the reply holds a mission list and it is empty. A reply without the
  // list leaves them as they are.
  if (!missions.list() || !missions.list()->empty()) return;
  for (const auto& row : Conf::AchievementConfManager::Instance()->cnf_recachievement_cnfs) {
    row->showTips = row->showCompleteTips = -1;
  }
}

DESCRIBE(SetMissionEvent, ZVSnsEvent) { CONSTANTS(api_name); }

bool SetMissionEvent::setData() {
  PlayerChanges changes(*this, *SendData(), true);
  changes.takeAchievements("mission_list", PlayerManager::instance()->achievements);
  return changes.any();
}

DESCRIBE(SetNewerMissionsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

bool SetNewerMissionsEvent::setData() {
  const PlayerManager& manager = *PlayerManager::instance();
  PlayerChanges changes(*this, *SendData(), true);
  changes.takeAchievements("mission_list", manager.recAchievements);
  // Added even when no achievement has changed; the caller learns from the result whether there is
  // something to upload.
  addJsonData("cur_index", manager.curRecAchieveIndex);
  return changes.any();
}
