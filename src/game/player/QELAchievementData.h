// How far the player has come with an achievement. Each has three steps, and a reward for each.
#pragma once

#include "game/objects/QELObjectID.h"

namespace Conf {
struct AchievementConf;
}

// What each achievement counts.
struct Achievement {
  enum Id : int {
    TownCenterLevel = 1,
    Huts = 2,
    GoldMines = 3,
    Farms = 4,
    GoldStorageLevel = 5,
    BarnLevel = 6,
    GoldCollected = 7,
    FoodCollected = 8,
    BarracksLevel = 9,
    LaboratoryLevel = 10,
    Walls = 11,
    ObstaclesRemoved = 12,
    Attacks = 13,
    FootmenTrained = 14,
    HonorPoints = 15,
    GoldTaken = 16,
    FoodTaken = 17,
    WallsBlownUp = 18,
    TownCentersDestroyed = 19,
    AttacksWithStars = 20,
    Defences = 21,
    TroopsSent = 22,
    HeroesInBattle = 23
  };
};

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
