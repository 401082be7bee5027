/*
 * Describes DefensePost as a QELBuilding that is also an observer, and binds its icon. The methods
 * consist of NOT_BUILT() alone, so they neither read their arguments nor change the post's state.
 * Those with a result have no return statement and so depend on NOT_BUILT() not coming back.
 */
#include "battle/magic/DefensePost.h"

DESCRIBE(DefensePost, QELBuilding, Gof::IQelObserver) {
  // The icon is bound by its path, so the two node names must stay the same in the object's tree.
  PART(mSprDefenseIcon, "BuildingRoot/BuildingBase");
}

void DefensePost::onWake() { NOT_BUILT(); }

void DefensePost::InitWithPredefinedData() { NOT_BUILT(); }

void DefensePost::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

Vec3 DefensePost::GetAttackPosition(QELObject* /*attacker*/, const MapPos& /*start*/) {
  NOT_BUILT();
}

void DefensePost::StateSeek() { NOT_BUILT(); }

void DefensePost::SetReplayTarget(ReplayChangedTargetMsg* /*message*/) { NOT_BUILT(); }

void DefensePost::onStart() { NOT_BUILT(); }

void DefensePost::Reset() { NOT_BUILT(); }

void DefensePost::Build(const MapPos& /*leftTop*/) { NOT_BUILT(); }

void DefensePost::ConfirmBuild() { NOT_BUILT(); }

void DefensePost::CompleteUpgrade() { NOT_BUILT(); }

void DefensePost::Select() { NOT_BUILT(); }

void DefensePost::UnSelect() { NOT_BUILT(); }

void DefensePost::CompleteMove() { NOT_BUILT(); }

QELBuilding::OperateList DefensePost::OperateCodes() { NOT_BUILT(); }

void DefensePost::OnDataChanged() { NOT_BUILT(); }

void DefensePost::onStep() { NOT_BUILT(); }

void DefensePost::CreateHero() { NOT_BUILT(); }

void DefensePost::AttachDefensePostData() { NOT_BUILT(); }

void DefensePost::SetAttackRange() { NOT_BUILT(); }

void DefensePost::StateAttack() { NOT_BUILT(); }

MapPos DefensePost::GetHeroPosition() { NOT_BUILT(); }

MapPos DefensePost::birthPoint() const { NOT_BUILT(); }

void DefensePost::SetDefenseIcon() { NOT_BUILT(); }

void DefensePost::CheckDefensePostHero() { NOT_BUILT(); }

int DefensePost::PostHeroId() const { NOT_BUILT(); }

void DefensePost::UpdateMovePosList() { NOT_BUILT(); }
