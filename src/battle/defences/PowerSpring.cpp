#include "battle/defences/PowerSpring.h"

DESCRIBE(PowerSpring, TrapBase) { PART(mSprTrap, "BuildingRoot/BuildingBase"); }

void PowerSpring::InitWithPredefinedData() { NOT_BUILT(); }

void PowerSpring::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void PowerSpring::FindTarget() { NOT_BUILT(); }

void PowerSpring::onStart() { NOT_BUILT(); }

std::vector<Ref<QELObject>> PowerSpring::AttackTargets() { NOT_BUILT(); }

DESCRIBE(PowerSpringTime, TrapTime) { PART(mSprTrap, "BuildingRoot/BuildingBase"); }

void PowerSpringTime::InitWithPredefinedData() { NOT_BUILT(); }

void PowerSpringTime::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void PowerSpringTime::FindTarget() { NOT_BUILT(); }

void PowerSpringTime::onStart() { NOT_BUILT(); }

std::vector<Ref<QELObject>> PowerSpringTime::AttackTargets() { NOT_BUILT(); }
