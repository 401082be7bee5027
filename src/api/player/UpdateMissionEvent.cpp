#include "api/player/UpdateMissionEvent.h"

#include "game/player/QELAchievementData.h"
#include "inventory/items/Item.h"
#include "net/requests/Reply.h"

DESCRIBE(UpdateMissionEvent, ZVSnsEvent) { CONSTANTS(api_name); }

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

void UpdateMissionEvent::SetMissions() {
  const PlayerManager& manager = *PlayerManager::instance();
  JsonList changed = mMissions.take(manager.achievements);
  if (!changed.empty()) addJsonData("mission_list", std::move(changed));
  changed = mMissions.take(manager.recAchievements);
  if (changed.empty()) return;
  addJsonData("newer_mission_list", std::move(changed));
  addJsonData("cur_index", manager.curRecAchieveIndex);
}

const std::shared_ptr<UpdateMissionEvent::MissionData>& UpdateMissionEvent::Data() {
  return recordOnce(mData, RecvData());
}

void UpdateMissionEvent::decode() {
  ZVSnsEvent::decode();
  if (CodeErr() != 0) mMissions.giveBack();
}

DESCRIBE(UpdateMissionEvent::MissionData) { FIELDS(code, res); }

DESCRIBE(DailyAchieveEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<DailyAchieveEvent::Rewards> DailyAchieveEvent::RecvReward() {
  return recordOf<Rewards>(RecvData());
}

DESCRIBE(DailyAchieveEvent::Rewards) { FIELDS(code, res, items); }
