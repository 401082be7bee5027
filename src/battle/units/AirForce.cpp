#include "battle/units/AirForce.h"

DESCRIBE(AirForce, Army) {}

void AirForce::InitWithPredefinedData() { NOT_BUILT(); }

void AirForce::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void AirForce::FindTarget() { NOT_BUILT(); }

void AirForce::SetReplayTarget(ReplayChangedTargetMsg* /*message*/) { NOT_BUILT(); }

void AirForce::StateMove() { NOT_BUILT(); }

DESCRIBE(Dragon, AirForce) { PARTS(extraRenderers); }

void Dragon::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void Dragon::StateDestory(int /*senderID*/) { NOT_BUILT(); }

void Dragon::UpdateLevelMaterial() { NOT_BUILT(); }

DESCRIBE(Griffin, AirForce) {}

void Griffin::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }
