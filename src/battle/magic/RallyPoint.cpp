/*
 * Gives each method of this building a body that consists of NOT_BUILT() alone, from waking and
 * set-up to selecting, moving and the states. No argument is read, no state is kept and no base
 * class method is called from these bodies.
 */
#include "battle/magic/RallyPoint.h"

DESCRIBE(RallyPoint, QELBuilding) {}

void RallyPoint::onWake() { NOT_BUILT(); }

void RallyPoint::onDestroy() { NOT_BUILT(); }

void RallyPoint::InitWithPredefinedData() { NOT_BUILT(); }

void RallyPoint::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

// The macro stands where a value would be returned, so it must not come back to the function. The
// same holds for OperateCodes and GetHeroPosition.
Vec3 RallyPoint::GetAttackPosition(QELObject* /*attacker*/, const MapPos& /*start*/) {
  NOT_BUILT();
}

void RallyPoint::FindTarget() { NOT_BUILT(); }

void RallyPoint::StateSeek() { NOT_BUILT(); }

void RallyPoint::SetReplayTarget(ReplayChangedTargetMsg* /*message*/) { NOT_BUILT(); }

void RallyPoint::onStart() { NOT_BUILT(); }

void RallyPoint::Reset() { NOT_BUILT(); }

void RallyPoint::Build(const MapPos& /*leftTop*/) { NOT_BUILT(); }

void RallyPoint::ConfirmBuild() { NOT_BUILT(); }

void RallyPoint::Select() { NOT_BUILT(); }

void RallyPoint::UnSelect() { NOT_BUILT(); }

void RallyPoint::CompleteMove() { NOT_BUILT(); }

QELBuilding::OperateList RallyPoint::OperateCodes() { NOT_BUILT(); }

void RallyPoint::onStep() { NOT_BUILT(); }

void RallyPoint::heroID(QELObjectID /*id*/) { NOT_BUILT(); }

void RallyPoint::CreateVirtualHero() { NOT_BUILT(); }

void RallyPoint::StateAttack() { NOT_BUILT(); }

MapPos RallyPoint::GetHeroPosition() { NOT_BUILT(); }

void RallyPoint::UpdateHeroPatrolPosList() { NOT_BUILT(); }
