// The achievements that an upload carries: those whose progress has changed. A refused upload gives
// them back, so that the next one brings them again.
#pragma once

#include "game/player/PlayerManager.h"

class ChangedMissions {
 public:
  JsonList take(const PlayerManager::Achievements& all);
  void giveBack();

 private:
  std::vector<std::shared_ptr<QELAchievementData>> mTaken;
};
