// Built-in limits on what can be robbed; the game goes by the table of the same name. Lists begin
// with town level 1.
#pragma once

#include "engine/store/DataAsset.h"

struct RobResourceLimitPreData : DataAsset {
  struct WorldBattleLimitPreData {
    int townLevel = 0;
    float returnPercent = 0;
    DESCRIBED(WorldBattleLimitPreData)
  };

  Array<float> limitPercents;
  Array<WorldBattleLimitPreData> wbLimitPercents;
  Array<int> garageRobMaxCount, collectorRobMaxCount, limitPercentsTownMap;

  float getReturnPercentByTLevel(int townLevel) const;
  int getGarageMaxCount(int townLevel) const;
  int getCollectorMaxCount(int townLevel) const;
  int getLimitPercentsTownMap(int townLevel) const;

 private:
  int ofLevel(const Array<int>& list, int townLevel) const;  // from the last level on, its last
  DESCRIBED(RobResourceLimitPreData)
};
