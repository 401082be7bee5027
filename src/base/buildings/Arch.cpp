/*
 * Reads the daily reward and the hero hit-point bonus for the current level, with the last level's
 * figures as maxima, and passes the bonus on to the player. Loading only fills in a bonus the
 * player lacks, while a finished upgrade overwrites it. The daily award is held back during an
 * upgrade, both in the operations and in Collect.
 */
#include "base/buildings/Arch.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/TownCenterConf.h"
#include "game/AtHand.h"
#include "game/buildings/OperateType.h"
#include "game/player/PlayerData.h"
#include "net/session/SnsGameManager.h"

DESCRIBE(Arch, QELBuilding) {}

void Arch::InitWithPredefinedData() {
  QELBuilding::InitWithPredefinedData();
  const auto table = std::dynamic_pointer_cast<Conf::ArchConf>(
      Conf::BuildingConfManager::Instance()->GetData(objectID));
  // Without a row the four figures keep the values they had, which are zero on a new building.
  if (!table) {
    home::logMissingRow(*this);
    return;
  }
  const Conf::ArchUpgradeConf& present = *table->upgradeData.level(mLevel);
  const Conf::ArchUpgradeConf& last = *table->upgradeData.back();
  mDailyReward = present.dailyReward;
  mHeroHpBonus = present.heroHpBonus;
  mMaxDailyReward = last.dailyReward;
  mMaxHeroHpBonus = last.heroHpBonus;
  // Only a player bonus of zero is filled in: with 50 already set and 60 in the table, 50 stays
  // until CompleteUpgrade writes the new one.
  if (BuildMgr() && player().GetHeroExtraHp() == 0 && mHeroHpBonus != 0) {
    player().SetHeroExtraHp(mHeroHpBonus);
  }
}

void Arch::CompleteUpgrade() {
  if (State() != STATE_Upgrade) return;
  QELBuilding::CompleteUpgrade();
  // Bonus and level are read after the base call, so the player gets whatever it has changed in
  // them.
  player().SetHeroExtraHp(mHeroHpBonus);
  player().SetArchLevel(mLevel);
  SnsGameManager::instance()->NeedSaveMapData();
}

QELBuilding::OperateList Arch::OperateCodes() {
  InitBaseCode();
  if (!BuildMgr()) return mOps;
  InitUpgradeCode();
  if (State() != STATE_Upgrade) AddOperateCode(OPERATE_GetDailyAward);
  return mOps;
}

void Arch::Collect(int honor) {
  if (State() != STATE_Upgrade) home::showDailyGain(*this, RESOURCE_Honor, honor);
}
