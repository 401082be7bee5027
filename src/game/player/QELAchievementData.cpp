/*
 * Ties an achievement's progress to its configuration and decides whether the next reward is due.
 */
#include "game/player/QELAchievementData.h"

#include "config/modes/AchievementConfManager.h"
#include "config/modes/AcvBaseConf.h"

DESCRIBE(QELAchievementData) { FIELDS(Id, CurrentValue, CompletedStep, isDirty); }

// Looked up by Id once and then kept, so set Id first; a failed lookup is tried again.
std::shared_ptr<Conf::AchievementConf> QELAchievementData::AcvConf() {
  if (!mCfg) mCfg = Conf::AchievementConfManager::Instance()->GetAchievement(Id);
  return mCfg;
}

bool QELAchievementData::ShowReward() {
  const auto conf = AcvConf();
  constexpr int steps = 3;
  // With CompletedStep 1 the second value must be reached; from 3 on nothing is due.
  const int step = std::max(CompletedStep, 0);
  return conf && step < steps && step < static_cast<int>(conf->CompleteValue().size()) &&
         CurrentValue >= conf->CompleteValue()[static_cast<std::size_t>(step)];
}

DESCRIBE(QELAchievementPredefinedData) { FIELDS(Name, Description, Rewards, CompleteValues); }

DESCRIBE(QELAchievementPredefinedData::Reward) { FIELDS(Id, Count); }
