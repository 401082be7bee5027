/*
 * Registers the fields of the achievement records and writes a record as one line of
 * comma-separated columns.
 */
#include "unmade/config/AchievementPreData.h"

DESCRIBE(AchievementBasePreData) {
  FIELDS(id, name, description, completeValue, rewardExp, rewardGem);
}

std::string AchievementBasePreData::ToString() const {
  // The quotes keep a list in one column: {1, 2, 3} is written as "[1,2,3]".
  const auto list = [](const Array<int>& values) {
    return fmt::format("\"[{}]\"", fmt::join(std::vector<int>(values.begin(), values.end()), ","));
  };
  return fmt::format("{},{},{},{},{},{}", id, name, description, list(completeValue),
                     list(rewardExp), list(rewardGem));
}

DESCRIBE(AchievementPreData, DataAsset) { FIELDS(data); }

DESCRIBE(AchievementDatabase) { STATICS(sPredefinedData); }
