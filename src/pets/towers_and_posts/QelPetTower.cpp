/*
 * Puts a timed boost on top of the common pet tower. WallRuneManager holds the boost record;
 * LoadDefenseProductiveData fetches it on Init and on each reported change, resizes the attack
 * ring and starts the glow. The end is found by polling: onStep compares server time with the
 * record and clears the glow. The bonuses are worked out when asked for, so they fall to 0 as soon
 * as the time is up.
 */
#include "pets/towers_and_posts/QelPetTower.h"

#include "base/walls_and_items/DefenseProductiveData.h"
#include "base_ui/simulators/SimulatorManager.h"
#include "battle/effects/EffectManager.h"
#include "battle/units/AttackComponent.h"
#include "battle_session/replay/ReplayManager.h"
#include "config/buildings/DefenseProductiveConf.h"
#include "engine/object/Node.h"
#include "game/buildings/OperateType.h"
#include "game/scenes/QELCamera.h"
#include "net/session/SnsGlobal.h"
#include "pets/towers_and_posts/PetTowerProductiveEffect.h"

namespace QelPet {

DESCRIBE(QelPetTower, PetTowerBase, QuvData::IDefenseProductiveObserver) {}

void QelPetTower::onDestroy() {
  PetTowerBase::onDestroy();
  // Without this the manager could go on notifying a tower that is gone.
  QuvData::WallRuneManager::Instance()->RemoveDefenseProductiveLister(this);
}

void QelPetTower::Init(const std::shared_ptr<ObjectData>& data) {
  PetTowerBase::Init(data);
  LoadDefenseProductiveData();
  if (AtHome()) QuvData::WallRuneManager::Instance()->AddDefenseProductiveLister(this);
}

// A new one has no record before.
void QelPetTower::ConfirmBuild() {
  PetTowerBase::ConfirmBuild();
  QuvData::WallRuneManager::Instance()->AddDefenseProductiveLister(this);
}

// Acts once for each boost: after Done, later steps return early until a load finds an active
// record again. The ring is resized because the range has lost its bonus by now.
void QelPetTower::onStep() {
  PetTowerBase::onStep();
  if (mDpStatus != DPSk::InUse || IsDefenseProductiveActive()) return;
  EndEffect();
  SetAttackRange();
  mDpStatus = DPSk::Done;
}

QELBuilding::OperateList QelPetTower::OperateCodes() {
  PetTowerBase::OperateCodes();
  if (AtHome() && mLevel > 0 && State() != STATE_Upgrade) AddOperateCode(OPERATE_FillProductive);
  return mOps;
}

float QelPetTower::RuntimeAttackRange() const {
  return mAttackComponent->range() + ProductiveRange();
}

void QelPetTower::OnDefenseProductiveChanged() { LoadDefenseProductiveData(); }

int QelPetTower::ProductiveAttack() const {
  return IsDefenseProductiveActive() ? mPdvData->AttackVal() : 0;
}

float QelPetTower::ProductiveRange() const {
  return IsDefenseProductiveActive() ? static_cast<float>(mPdvData->RangeVal()) : 0;
}

// Null is allowed and leaves the tower without a boost. The old glow exits first, as the next load
// may start another.
void QelPetTower::ProductiveData(const std::shared_ptr<QuvData::DefenseProductiveData>& data) {
  EndEffect();
  mPdvData = data;
  if (mPdvData) mPdvData->SetBuildType(objectID);
}

void QelPetTower::EndEffect() {
  if (mTowerEft) mTowerEft->Exit();
  mTowerEft = nullptr;
}

// The end itself no longer counts: with free_end_time 1000 the boost holds at 999 and is over at
// 1000.
bool QelPetTower::IsDefenseProductiveActive() const {
  if (!mPdvData) return false;
  return SnsGlobal::instance()->GetIntServerTimeEx(true) < mPdvData->free_end_time;
}

void QelPetTower::LoadDefenseProductiveData() {
  const bool own = AtHome() || (ZVTools::SimulatorManager::IsCreated() &&
                                ZVTools::SimulatorManager::Instance()->IsInVirtualScene());
  ProductiveData(
      QuvData::WallRuneManager::Instance()->GetDefenseProductive(uID, own, InRecordEventMode()));
  // Comes before the test for an active boost, so that a record that is gone or has run out
  // shrinks the ring too.
  SetAttackRange();
  if (!IsDefenseProductiveActive()) return;
  mDpStatus = DPSk::InUse;
  const auto row = mPdvData->Cnf();
  const Ref<EffectManager> effects = EffectManager::instance();
  // Without a table row or effect manager the boost still counts; it just has no glow.
  if (!row || !effects) return;
  mTowerEft = dynamic_cast<PetTowerProductiveEffect*>(
      effects->NewDefenseProductiveEffect(row->ui_effect_name, &node()).get());
  if (mTowerEft) mTowerEft->Play();
}

DESCRIBE_ENUM(QelPetTower::DPSk) { MEMBERS(None, InUse, Done); }

}  // namespace QelPet
