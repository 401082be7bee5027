#include "battle/defences/CannonTower.h"

DESCRIBE(CannonTower, Defence) { PART(forbidRanageBG, "ForbidRangeRoot"); }

void CannonTower::onWake() { NOT_BUILT(); }

void CannonTower::InitWithPredefinedData() { NOT_BUILT(); }

void CannonTower::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void CannonTower::Reset() { NOT_BUILT(); }

void CannonTower::Build(const MapPos& /*leftTop*/) { NOT_BUILT(); }

void CannonTower::CompleteUpgrade() { NOT_BUILT(); }

void CannonTower::Select() { NOT_BUILT(); }

void CannonTower::UnSelect() { NOT_BUILT(); }

DESCRIBE(ArcherTower, Defence) {}

void ArcherTower::CompleteUpgrade() { NOT_BUILT(); }

DESCRIBE(AntiAirTower, Defence) {}

void AntiAirTower::CompleteUpgrade() { NOT_BUILT(); }
