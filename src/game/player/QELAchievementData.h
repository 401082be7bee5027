// How far the player has come with an achievement. Each has three steps, and a reward for each.
#pragma once

#include "game/objects/QELObjectID.h"

namespace Conf {
struct AchievementConf;
}

struct QELAchievementData {
  int Id = 0;
  int CurrentValue = 0;
  int CompletedStep = 0;
  bool isDirty = false;  // changed since the last upload

  std::shared_ptr<Conf::AchievementConf> AcvConf();
  bool ShowReward();  // the step's reward can be taken

 private:
  std::shared_ptr<Conf::AchievementConf> mCfg;
  DESCRIBED(QELAchievementData)
};

struct QELAchievementPredefinedData {
  struct Reward {
    QELObjectID Id = ID_None;
    int Count = 0;
    DESCRIBED(Reward)
  };
  std::string Name, Description;
  Array<Array<Reward>> Rewards;  // by step
  Array<int> CompleteValues;
  DESCRIBED(QELAchievementPredefinedData)
};
