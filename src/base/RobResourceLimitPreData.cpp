/*
 * Describes RobResourceLimitPreData as a kind of DataAsset with five listed fields, and its nested
 * WorldBattleLimitPreData with two more. Its four lookups are const and each takes a town level.
 */
#include "base/RobResourceLimitPreData.h"

DESCRIBE(RobResourceLimitPreData, DataAsset) {
  FIELDS(limitPercents, wbLimitPercents, garageRobMaxCount, collectorRobMaxCount,
         limitPercentsTownMap);
}

float RobResourceLimitPreData::getReturnPercentByTLevel(int /*townLevel*/) const { NOT_BUILT(); }

int RobResourceLimitPreData::getGarageMaxCount(int /*townLevel*/) const { NOT_BUILT(); }

int RobResourceLimitPreData::getCollectorMaxCount(int /*townLevel*/) const { NOT_BUILT(); }

int RobResourceLimitPreData::getLimitPercentsTownMap(int /*townLevel*/) const { NOT_BUILT(); }

DESCRIBE(RobResourceLimitPreData::WorldBattleLimitPreData) { FIELDS(townLevel, returnPercent); }
