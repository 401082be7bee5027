#include "config/modes/AcvBaseConf.h"

namespace Conf {

DESCRIBE_ENUM(AcvSk) { MEMBERS(None, Achievement, RecAchievement, Guide); }

DESCRIBE(AcvBaseConf, ATutConf) { FIELDS(type, id, description, category); }

DESCRIBE(AchievementConf, AcvBaseConf) { FIELDS(name, completeValue, rewardExp, rewardGem); }

const std::vector<int>& AchievementConf::CompleteValue() const { NOT_BUILT(); }

const std::vector<int>& AchievementConf::RewardExp() const { NOT_BUILT(); }

const std::vector<int>& AchievementConf::RewardGem() const { NOT_BUILT(); }

DESCRIBE(RecAchievementConf, AcvBaseConf) {
  FIELDS(completeValue, rewardGem, rewardResource, rewardCount, showTips, showCompleteTips);
}

}  // namespace Conf
