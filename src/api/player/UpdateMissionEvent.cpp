/*
 * Uploads changed achievements and reads the rewards that come back. HasNewMission can be asked
 * first, then SetMissions fills the request and clears the marks.
 */
#include "api/player/UpdateMissionEvent.h"

#include "api/player/PlayerChanges.h"
#include "game/player/QELAchievementData.h"
#include "inventory/items/Item.h"
#include "net/requests/Reply.h"

DESCRIBE(UpdateMissionEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Looks at the same marks as takeMissions but leaves them set, so asking has no effect on the
// upload.
bool UpdateMissionEvent::HasNewMission() {
  const PlayerManager& manager = *PlayerManager::instance();
  const auto changed = [](const PlayerManager::Achievements& all) {
    for (const auto& [id, mission] : all) {
      if (mission->isDirty) return true;
    }
    return false;
  };
  return changed(manager.achievements) || changed(manager.recAchievements);
}

// Missions are those of the player, never of an opponent.
void UpdateMissionEvent::SetMissions() { PlayerChanges(*this, *SendData(), true).takeMissions(); }

const std::shared_ptr<UpdateMissionEvent::MissionData>& UpdateMissionEvent::Data() {
  return recordOnce(mData, RecvData());
}

DESCRIBE(UpdateMissionEvent::MissionData) { FIELDS(code, res); }

DESCRIBE(DailyAchieveEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Read anew on each call, unlike MissionData, which is kept.
std::shared_ptr<DailyAchieveEvent::Rewards> DailyAchieveEvent::RecvReward() {
  return recordOf<Rewards>(RecvData());
}

DESCRIBE(DailyAchieveEvent::Rewards) { FIELDS(code, res, items); }
