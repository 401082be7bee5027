// Gives honour each day, and hit points to all heroes; more of both with each level.
#pragma once

#include "config/superseded/BuildingPredefinedData.h"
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

// Built-in values; the game goes by the building table.
struct ArchUpgradePredefinedData : BuildingUpgradePredefinedData {
  int m_dailyReward = 0, m_heroHpBonus = 0;
  int dailyReward() const { return m_dailyReward; }
  int heroHpBonus() const { return m_heroHpBonus; }
  DESCRIBED(ArchUpgradePredefinedData)
};

struct ArchPredefinedData : BuildingBasePredefinedData {
  LevelData<ArchUpgradePredefinedData> upgradeData;
  DESCRIBED(ArchPredefinedData)
};
