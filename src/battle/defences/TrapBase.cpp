#include "battle/defences/TrapBase.h"

DESCRIBE(TrapBase, Defence) {}

void TrapBase::onWake() { NOT_BUILT(); }

void TrapBase::InitWithPredefinedData() { NOT_BUILT(); }

void TrapBase::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void TrapBase::onStart() { NOT_BUILT(); }

void TrapBase::Build(const MapPos& /*leftTop*/) { NOT_BUILT(); }

void TrapBase::ConfirmBuild() { NOT_BUILT(); }

void TrapBase::CompleteUpgrade() { NOT_BUILT(); }

void TrapBase::Move(const MapPos& /*delta*/) { NOT_BUILT(); }

void TrapBase::Sell() { NOT_BUILT(); }

QELBuilding::OperateList TrapBase::OperateCodes() { NOT_BUILT(); }

void TrapBase::StateAttack() { NOT_BUILT(); }

bool TrapBase::AttackCompleteDelegate() { NOT_BUILT(); }

std::vector<Ref<QELObject>> TrapBase::AttackTargets() { NOT_BUILT(); }

bool TrapBase::stealth() const { NOT_BUILT(); }

void TrapBase::stealth(bool /*visible*/) { NOT_BUILT(); }

std::vector<Ref<QELObject>> TrapBase::GetTriggerTargets(const Conf::TrapConf& /*cfg*/,
                                                        int /*maxUnitSpace*/,
                                                        int /*maxPowerSpace*/) {
  NOT_BUILT();
}

std::vector<Ref<QELObject>> TrapBase::GetAttackTargets(const Conf::TrapConf& /*cfg*/,
                                                       int /*maxUnitSpace*/,
                                                       int /*maxPowerSpace*/) {
  NOT_BUILT();
}

Direct TrapBase::mLastDirect() { NOT_BUILT(); }

void TrapBase::mLastDirect(Direct /*direct*/) { NOT_BUILT(); }

bool TrapBase::mContinuousBuild() { NOT_BUILT(); }

void TrapBase::mContinuousBuild(bool /*on*/) { NOT_BUILT(); }

DESCRIBE(Bomb, TrapBase) {}

void Bomb::AttackDelegate() { NOT_BUILT(); }

DESCRIBE(Trapper, TrapBase) {}
