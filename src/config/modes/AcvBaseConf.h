// Achievements in three steps, recommended achievements with one step each, and guides, all of one
// table.
#pragma once

#include "config/modes/ATutConf.h"
#include "game/player/Resource.h"

namespace Conf {

enum class AcvSk : int { None = 0, Achievement = 1, RecAchievement = 2, Guide = 3 };

struct AcvBaseConf : ATutConf {
  AcvSk type = AcvSk::None;
  int id = 1;                               // also of the player's progress
  std::string description = "description";  // a text key; {0} is the target
  std::string category;                     // of the guide; empty for none
  DESCRIBED(AcvBaseConf)
};

struct AchievementConf : AcvBaseConf {
  std::string name = "achievement";  // a text key
  // One value for each step, as JSON.
  std::string completeValue, rewardExp, rewardGem;

  const std::vector<int>& CompleteValue() const;
  const std::vector<int>& RewardExp() const;
  const std::vector<int>& RewardGem() const;

 private:
  Parsed<std::vector<int>> mCompleteValue, mRewardExp, mRewardGem;
  DESCRIBED(AchievementConf)
};

struct RecAchievementConf : AcvBaseConf {
  int completeValue = 0;
  int rewardGem = 0;
  Resource rewardResource = RESOURCE_Diamond;
  int rewardCount = 0;
  int showTips = 0, showCompleteTips = 0;  // changed while the game runs: -1 hides the bubble
  DESCRIBED(RecAchievementConf)
};

}  // namespace Conf
