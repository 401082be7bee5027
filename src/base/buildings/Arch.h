// Gives honour each day, and hit points to all heroes; more of both with each level.
#pragma once

#include "game/buildings/QELBuilding.h"

class Arch : public QELBuilding {
 public:
  void InitWithPredefinedData() override;
  void CompleteUpgrade() override;
  OperateList OperateCodes() override;

  void Collect(int honor);  // shows it
  int dailyReward() const { return mDailyReward; }
  int maxDamageMax() const { return mMaxDailyReward; }
  int heroHpBonus() const { return mHeroHpBonus; }
  int maxHeroHpBonus() const { return mMaxHeroHpBonus; }

 private:
  int mDailyReward = 0, mMaxDailyReward = 0;  // now, and on the last level
  int mHeroHpBonus = 0, mMaxHeroHpBonus = 0;
  DESCRIBED(Arch)
};
