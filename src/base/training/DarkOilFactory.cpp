/*
 * Ties the common training building to the BlackIron kind, for which it asks time, room and troop
 * lists, and reads mUnitProduction from the darkOil table at the current level.
 */
#include "base/training/DarkOilFactory.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "config/buildings/BarrackConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/units/AvatarConf.h"
#include "game/animation/ProductAnim.h"
#include "game/buildings/OperateType.h"

DESCRIBE(DarkOilFactory, TrainingBuilding) {}

void DarkOilFactory::InitWithPredefinedData() {
  TrainingBuilding::InitWithPredefinedData();
  const auto& levels = Conf::BuildingConfManager::Instance()->darkOil->upgradeData;
  mUnitProduction = levels.level(mLevel)->unitProduction;
}

void DarkOilFactory::Init(const std::shared_ptr<ObjectData>& data) {
  TrainingBuilding::Init(data);
  // The cast gives null for a missing mAnim as well as for one of another class, so both are
  // passed over.
  if (auto* anim = dynamic_cast<BlackIronAnim*>(mAnim.get())) anim->AutoPlay();
}

// Without a BuildMgr only the base entries are given; an upgrade takes away just the training
// entry.
QELBuilding::OperateList DarkOilFactory::OperateCodes() {
  InitBaseCode();
  if (!BuildMgr()) return mOps;
  InitUpgradeCode();
  if (State() != STATE_Upgrade) AddOperateCode(OPERATE_Train);
  return mOps;
}

int DarkOilFactory::totalTime() const { return LeftTimeOfQueue(QELBarrackType::BlackIron); }

int DarkOilFactory::curUnitNum() const {
  return SumOfQueue(QELBarrackType::BlackIron, &Conf::AvatarConf::housingSpace);
}

void DarkOilFactory::UpdateLists() { ListTroops(QELBarrackType::BlackIron); }
