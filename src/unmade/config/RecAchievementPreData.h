// Recommended achievements as they once came with the program. The cards read the table of
// Conf::RecAchievementConf instead.
#pragma once

#include "engine/store/DataAsset.h"
#include "game/player/Resource.h"

struct RecAchievementBasePreData {
  int id = 1;
  std::string description = "description";
  int completeValue = 0;
  int rewardGem = 0;
  Resource rewardResource = RESOURCE_Gold;
  int rewardCount = 0;
  bool showTips = false, showCompleteTips = false;
  DESCRIBED(RecAchievementBasePreData)
};

struct RecAchievementPreData : DataAsset {
  Array<std::shared_ptr<RecAchievementBasePreData>> data;
  DESCRIBED(RecAchievementPreData)
};
