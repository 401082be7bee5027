/*
 * Defines the pet tower variant that derives from Defence alone. It has the same eye, range and
 * upgrade hooks as QelPetTower but no productive data, observer callback or step override. It adds
 * an override for the end of an attack.
 */
#include "pets/QelPetTower2.h"

namespace QelPet {

DESCRIBE(QelPetTower2, Defence) {
  // Uses the same node name as QelPetTower, so renaming that node affects both towers.
  PART(forbidRanageBG, "ForbidRangeRoot");
  PARTS(showEyeCfxLevel, cfxParticle);
  // The eye is also found under BuildingRoot, as in QelPetTower.
  PART(mAnimEye, "BuildingRoot/AnimEye");
}

void QelPetTower2::onWake() { NOT_BUILT(); }

void QelPetTower2::InitWithPredefinedData() { NOT_BUILT(); }

void QelPetTower2::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void QelPetTower2::StateDestory(int /*senderID*/) { NOT_BUILT(); }

void QelPetTower2::StateReplayDestroy(QELMessage* /*message*/) { NOT_BUILT(); }

void QelPetTower2::onStart() { NOT_BUILT(); }

void QelPetTower2::Reset() { NOT_BUILT(); }

void QelPetTower2::StateUpgrade() { NOT_BUILT(); }

void QelPetTower2::Build(const MapPos& /*leftTop*/) { NOT_BUILT(); }

void QelPetTower2::CompleteUpgrade() { NOT_BUILT(); }

void QelPetTower2::CancelUpgrade() { NOT_BUILT(); }

void QelPetTower2::Select() { NOT_BUILT(); }

void QelPetTower2::UnSelect() { NOT_BUILT(); }

// Returns a bool to its caller, unlike the void state hooks around it; QelPetTower has no override
// of this method.
bool QelPetTower2::AttackCompleteDelegate() { NOT_BUILT(); }

void QelPetTower2::InitPetTowerConf() { NOT_BUILT(); }

void QelPetTower2::SetAttackRange() { NOT_BUILT(); }

void QelPetTower2::SetCfxEye(bool /*show*/) { NOT_BUILT(); }

}  // namespace QelPet
