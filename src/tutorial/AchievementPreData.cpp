/*
 * Describes the achievement records by name: the fields of one, the asset and a static table.
 */
#include "tutorial/AchievementPreData.h"

DESCRIBE(AchievementBasePreData) {
  FIELDS(id, name, description, completeValue, rewardExp, rewardGem);
}

std::string AchievementBasePreData::ToString() const { NOT_BUILT(); }

DESCRIBE(AchievementPreData, DataAsset) { FIELDS(data); }

DESCRIBE(AchievementDatabase) { STATICS(sPredefinedData); }
