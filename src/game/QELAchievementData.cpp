/*
 * Lists the fields of achievement progress, of predefined achievements and of their rewards, with
 * progress kept apart from the definition.
 */
#include "game/QELAchievementData.h"

DESCRIBE(QELAchievementData) { FIELDS(Id, CurrentValue, CompletedStep, isDirty); }

std::shared_ptr<Conf::AchievementConf> QELAchievementData::AcvConf() { NOT_BUILT(); }

bool QELAchievementData::ShowReward() { NOT_BUILT(); }

DESCRIBE(QELAchievementPredefinedData) { FIELDS(Name, Description, Rewards, CompleteValues); }

DESCRIBE(QELAchievementPredefinedData::Reward) { FIELDS(Id, Count); }
