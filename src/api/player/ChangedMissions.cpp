/*
 * Collects changed achievements for an upload and remembers them in mTaken, so that giveBack can
 * mark the same ones dirty again.
 */
#include "api/player/ChangedMissions.h"

#include "game/player/QELAchievementData.h"

JsonList ChangedMissions::take(const PlayerManager::Achievements& all) {
  JsonList list;
  for (const auto& [id, mission] : all) {
    if (!mission->isDirty) continue;
    // Cleared on taking, not after the reply, so a change made meanwhile marks the achievement
    // anew.
    mission->isDirty = false;
    mTaken.push_back(mission);
    list.push_back(JsonMap{{"id", mission->Id},
                           {"value", mission->CurrentValue},
                           {"compelete_lv", mission->CompletedStep}});
  }
  return list;
}

void ChangedMissions::giveBack() {
  for (const std::shared_ptr<QELAchievementData>& mission : mTaken) mission->isDirty = true;
  mTaken.clear();
}
