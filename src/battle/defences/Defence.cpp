#include "battle/defences/Defence.h"

DESCRIBE(Defence, QELBuilding) { PARTS(AttackPoint, OrgPoint, IsAnimRotate); }

void Defence::onWake() { NOT_BUILT(); }

void Defence::InitWithPredefinedData() { NOT_BUILT(); }

void Defence::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void Defence::FindTarget() { NOT_BUILT(); }

void Defence::StateSeek() { NOT_BUILT(); }

void Defence::SetReplayTarget(ReplayChangedTargetMsg* /*message*/) { NOT_BUILT(); }

void Defence::Reset() { NOT_BUILT(); }

void Defence::Build(const MapPos& /*leftTop*/) { NOT_BUILT(); }

void Defence::Select() { NOT_BUILT(); }

void Defence::UnSelect() { NOT_BUILT(); }

QELBuilding::OperateList Defence::OperateCodes() { NOT_BUILT(); }

void Defence::onStep() { NOT_BUILT(); }

void Defence::StateAttack() { NOT_BUILT(); }

void Defence::AttackDelegate() { NOT_BUILT(); }

bool Defence::AttackCompleteDelegate() { NOT_BUILT(); }

float Defence::RuntimeAttackRange() const { NOT_BUILT(); }

void Defence::CalculateAttackCoolDownTime() { NOT_BUILT(); }

void Defence::RotateAttackPoint() { NOT_BUILT(); }

void Defence::BindAttackDelegates() { NOT_BUILT(); }
