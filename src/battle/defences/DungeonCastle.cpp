#include "battle/defences/DungeonCastle.h"

namespace ZVTools {

DESCRIBE(DungeonCastle, QELBuilding) {}

void DungeonCastle::onWake() { NOT_BUILT(); }

void DungeonCastle::InitWithPredefinedData() { NOT_BUILT(); }

void DungeonCastle::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void DungeonCastle::FindTarget() { NOT_BUILT(); }

void DungeonCastle::ConfirmBuild() { NOT_BUILT(); }

void DungeonCastle::onStep() { NOT_BUILT(); }

void DungeonCastle::SetWave(int /*wave*/) { NOT_BUILT(); }

int DungeonCastle::GetWaveStar(int /*wave*/) const { NOT_BUILT(); }

int DungeonCastle::HasArmy(int /*wave*/) const { NOT_BUILT(); }

MapPos DungeonCastle::BirthPoint() const { NOT_BUILT(); }

}  // namespace ZVTools
