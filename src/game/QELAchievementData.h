/*
 * Separates achievement progress from its predefined definition, inside which Reward is nested.
 */
#pragma once

struct QELAchievementData {
  DESCRIBED(QELAchievementData)
};

struct QELAchievementPredefinedData {
  struct Reward {
    DESCRIBED(Reward)
  };
  DESCRIBED(QELAchievementPredefinedData)
};
