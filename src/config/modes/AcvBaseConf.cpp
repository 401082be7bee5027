/*
 * Lists the fields of the achievement table's row types for reflection and turns the JSON lists of
 * an achievement into vectors. Each accessor hands its parser to the matching Parsed member.
 */
#include "config/modes/AcvBaseConf.h"

namespace Conf {

DESCRIBE_ENUM(AcvSk) { MEMBERS(None, Achievement, RecAchievement, Guide); }

DESCRIBE(AcvBaseConf, ATutConf) { FIELDS(type, id, description, category); }

DESCRIBE(AchievementConf, AcvBaseConf) { FIELDS(name, completeValue, rewardExp, rewardGem); }

// The reference leads into mCompleteValue, so it must not be kept longer than this row.
const std::vector<int>& AchievementConf::CompleteValue() const {
  return mCompleteValue.get([this] { return elementsOf<int>(completeValue); });
}

const std::vector<int>& AchievementConf::RewardExp() const {
  return mRewardExp.get([this] { return elementsOf<int>(rewardExp); });
}

const std::vector<int>& AchievementConf::RewardGem() const {
  return mRewardGem.get([this] { return elementsOf<int>(rewardGem); });
}

DESCRIBE(RecAchievementConf, AcvBaseConf) {
  FIELDS(completeValue, rewardGem, rewardResource, rewardCount, showTips, showCompleteTips);
}

}  // namespace Conf
