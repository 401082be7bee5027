// Achievements as they once came with the program. The cards read the table of
// Conf::AchievementConf instead.
#pragma once

#include "engine/store/DataAsset.h"

struct QELAchievementPredefinedData;

struct AchievementBasePreData {
  static constexpr const char* Title =
      "id, name, description, completeValue, rewardExp, rewardGem";  // columns of ToString

  int id = 1;
  std::string name = "achievement", description = "description";
  Array<int> completeValue{1, 2, 3}, rewardExp{1, 2, 3}, rewardGem{1, 2, 3};  // by step

  std::string ToString() const;
  DESCRIBED(AchievementBasePreData)
};

struct AchievementPreData : DataAsset {
  Array<std::shared_ptr<AchievementBasePreData>> data =
      Array<std::shared_ptr<AchievementBasePreData>>(15);
  DESCRIBED(AchievementPreData)
};

struct AchievementDatabase {
  static inline Static<Array<std::shared_ptr<QELAchievementPredefinedData>>> sPredefinedData;
  DESCRIBED(AchievementDatabase)
};
