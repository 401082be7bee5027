/*
 * Defines a defence tower that can be filled for a time to raise its attack and range. It
 * overrides the building's life cycle, from waking through upgrades and selection to destruction,
 * and observes changes to its productive data. That data and a status value are the state behind
 * the boosted attack, range and active queries.
 */
#include "pets/QelPetTower.h"

namespace QelPet {

DESCRIBE(QelPetTower, Defence, QuvData::IDefenseProductiveObserver) {
  // The string names the node for this part, so it has to change together with the node.
  PART(forbidRanageBG, "ForbidRangeRoot");
  PARTS(showEyeCfxLevel, cfxParticle);
  // This path has two levels: AnimEye must sit under BuildingRoot.
  PART(mAnimEye, "BuildingRoot/AnimEye");
}

void QelPetTower::onWake() { NOT_BUILT(); }

void QelPetTower::onDestroy() { NOT_BUILT(); }

void QelPetTower::InitWithPredefinedData() { NOT_BUILT(); }

void QelPetTower::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void QelPetTower::StateDestory(int /*senderID*/) { NOT_BUILT(); }

void QelPetTower::StateReplayDestroy(QELMessage* /*message*/) { NOT_BUILT(); }

void QelPetTower::onStart() { NOT_BUILT(); }

void QelPetTower::Reset() { NOT_BUILT(); }

void QelPetTower::StateUpgrade() { NOT_BUILT(); }

void QelPetTower::Build(const MapPos& /*leftTop*/) { NOT_BUILT(); }

void QelPetTower::CompleteUpgrade() { NOT_BUILT(); }

void QelPetTower::CancelUpgrade() { NOT_BUILT(); }

void QelPetTower::Select() { NOT_BUILT(); }

void QelPetTower::UnSelect() { NOT_BUILT(); }

void QelPetTower::onStep() { NOT_BUILT(); }

float QelPetTower::RuntimeAttackRange() const { NOT_BUILT(); }

void QelPetTower::OnDefenseProductiveChanged() { NOT_BUILT(); }

// Attack is an int while ProductiveRange is a float, so keep the types apart when combining them
// with base values.
int QelPetTower::ProductiveAttack() const { NOT_BUILT(); }

float QelPetTower::ProductiveRange() const { NOT_BUILT(); }

// Setter half of the ProductiveData pair; the getter is inline in the class and returns mPdvData.
void QelPetTower::ProductiveData(const std::shared_ptr<QuvData::DefenseProductiveData>& /*data*/) {
  NOT_BUILT();
}

bool QelPetTower::IsDefenseProductiveActive() const { NOT_BUILT(); }

void QelPetTower::InitPetTowerConf() { NOT_BUILT(); }

void QelPetTower::SetAttackRange() { NOT_BUILT(); }

void QelPetTower::SetCfxEye(bool /*show*/) { NOT_BUILT(); }

void QelPetTower::LoadDefenseProductiveData() { NOT_BUILT(); }

// Lists the same three names as the enum, so a new state has to be added in both places.
DESCRIBE_ENUM(QelPetTower::DPSk) { MEMBERS(None, InUse, Done); }

}  // namespace QelPet
