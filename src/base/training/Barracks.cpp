/*
 * Narrows the common training building to the Normal kind: time, room and troop lists are asked
 * for by that kind, while mUnitProduction is read from the barrack table at the current level.
 */
#include "base/training/Barracks.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "config/buildings/BarrackConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/units/AvatarConf.h"
#include "game/buildings/OperateType.h"

DESCRIBE(Barracks, TrainingBuilding) {}

void Barracks::InitWithPredefinedData() {
  TrainingBuilding::InitWithPredefinedData();
  const auto& levels = Conf::BuildingConfManager::Instance()->barrack->upgradeData;
  mUnitProduction = levels.level(mLevel)->unitProduction;
}

void Barracks::SetAccState(bool on) {
  TrainingBuilding::SetAccState(on);
  if (accParticle) PlayAccParticle(accParticle, on);
}

// Without a BuildMgr the list stops after the base entries. During an upgrade it stops before
// training, so neither Train nor Accelerate is offered then.
QELBuilding::OperateList Barracks::OperateCodes() {
  InitBaseCode();
  if (!BuildMgr()) return mOps;
  InitUpgradeCode();
  if (State() == STATE_Upgrade) return mOps;
  AddOperateCode(OPERATE_Train);
  if (CanAccelerate()) AddOperateCode(OPERATE_Accelerate);
  return mOps;
}

int Barracks::totalTime() const { return LeftTimeOfQueue(QELBarrackType::Normal); }

int Barracks::curUnitNum() const {
  return SumOfQueue(QELBarrackType::Normal, &Conf::AvatarConf::housingSpace);
}

void Barracks::UpdateLists() { ListTroops(QELBarrackType::Normal); }
