#include "battle/defences/TrapTime.h"

DESCRIBE(TrapTime, TrapBase) { PARTS(Icon_TimeOver); }

void TrapTime::onWake() { NOT_BUILT(); }

void TrapTime::InitWithPredefinedData() { NOT_BUILT(); }

void TrapTime::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void TrapTime::StateDestory(int /*senderID*/) { NOT_BUILT(); }

void TrapTime::ConfirmBuild() { NOT_BUILT(); }

QELBuilding::OperateList TrapTime::OperateCodes() { NOT_BUILT(); }

bool TrapTime::AttackCompleteDelegate() { NOT_BUILT(); }

void TrapTime::onFrame() { NOT_BUILT(); }

int TrapTime::EffectEndTime() const { NOT_BUILT(); }

int TrapTime::effectLeftTime() const { NOT_BUILT(); }

bool TrapTime::effective() const { NOT_BUILT(); }

void TrapTime::Recover() { NOT_BUILT(); }

void TrapTime::UpdateState() { NOT_BUILT(); }

DESCRIBE(BombTime, TrapTime) {}

void BombTime::AttackDelegate() { NOT_BUILT(); }

DESCRIBE(TrapperTime, TrapTime) {}
