/*
 * Lists the fields of the robbery limits and looks them up by town level. World battle rows carry
 * their level and are searched for it, while the other lists are read by position.
 */
#include "unmade/config/RobResourceLimitPreData.h"

DESCRIBE(RobResourceLimitPreData, DataAsset) {
  FIELDS(limitPercents, wbLimitPercents, garageRobMaxCount, collectorRobMaxCount,
         limitPercentsTownMap);
}

float RobResourceLimitPreData::getReturnPercentByTLevel(int townLevel) const {
  // Without this check an empty list would make the step back from the end below invalid.
  if (wbLimitPercents.size() == 0) return 0;
  const auto* found = std::find_if(wbLimitPercents.begin(), wbLimitPercents.end(),
                                   [&](const auto& row) { return row.townLevel == townLevel; });
  // A level without a row takes the last one: with rows for 5 and 8, both level 6 and level 12 get
  // the percentage of 8.
  return found == wbLimitPercents.end() ? (found - 1)->returnPercent : found->returnPercent;
}

int RobResourceLimitPreData::ofLevel(const Array<int>& list, int townLevel) const {
  // Levels start at 1 and positions at 0. Only the upper end is bounded, so townLevel must be at
  // least 1.
  return list[std::min(townLevel, static_cast<int>(garageRobMaxCount.size())) - 1];
}

// With ten entries, level 3 reads the third and level 12 the tenth.
int RobResourceLimitPreData::getGarageMaxCount(int townLevel) const {
  return ofLevel(garageRobMaxCount, townLevel);
}

int RobResourceLimitPreData::getCollectorMaxCount(int townLevel) const {
  return ofLevel(collectorRobMaxCount, townLevel);
}

int RobResourceLimitPreData::getLimitPercentsTownMap(int townLevel) const {
  return ofLevel(limitPercentsTownMap, townLevel);
}

DESCRIBE(RobResourceLimitPreData::WorldBattleLimitPreData) { FIELDS(townLevel, returnPercent); }
