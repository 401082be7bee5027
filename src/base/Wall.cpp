/*
 * Describes Wall as a kind of QELBuilding with five listed parts, together with the WallDirect
 * enum and a small configuration record. The methods cover building and moving, the direction a
 * piece takes from its surroundings, runes, obstacles and the balefire.
 */
#include "base/Wall.h"

#include "engine/time/Routine.h"

DESCRIBE_ENUM(WallDirect) { MEMBERS(Center, DirR, DirRE, DirL, DirLE, DirRL); }

// Wall::TrojansCnf is an alias for Wall_TrojansCnf, so this describes the type defined below the
// class in the header.
DESCRIBE(Wall::TrojansCnf) { FIELDS(FixedTrojansChangedTarget, DontChangeOtherTrojansTarget); }

DESCRIBE(Wall, QELBuilding) {
  PARTS(qk2dAnimBalefiles, cfxBalefire, balefireColors, orgPos, offsets);
}

void Wall::onWake() { NOT_BUILT(); }

void Wall::Clear() { NOT_BUILT(); }

void Wall::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void Wall::StateAttacked(AttackMsg* /*message*/) { NOT_BUILT(); }

void Wall::StateDestory(int /*senderID*/) { NOT_BUILT(); }

void Wall::StateReplayDestroy(QELMessage* /*message*/) { NOT_BUILT(); }

bool Wall::CanBeAttack() const { NOT_BUILT(); }

void Wall::Build(const MapPos& /*leftTop*/) { NOT_BUILT(); }

void Wall::ConfirmBuild() { NOT_BUILT(); }

void Wall::CancelBuild() { NOT_BUILT(); }

void Wall::CompleteUpgrade() { NOT_BUILT(); }

void Wall::Select() { NOT_BUILT(); }

void Wall::Move(const MapPos& /*delta*/) { NOT_BUILT(); }

void Wall::CancelMove() { NOT_BUILT(); }

void Wall::CompleteMove() { NOT_BUILT(); }

QELBuilding::OperateList Wall::OperateCodes() { NOT_BUILT(); }

std::string Wall::BuildName() const { NOT_BUILT(); }

void Wall::InitWallDirect() { NOT_BUILT(); }

void Wall::UpdateCurWallDirect() { NOT_BUILT(); }

void Wall::UpdateCurAndOldWallDirect() { NOT_BUILT(); }

void Wall::UpdateSurround(const MapPos& /*pos*/) { NOT_BUILT(); }

// This overload narrows the call to one Direct; the one above takes a position alone.
void Wall::UpdateSurround(const MapPos& /*pos*/, Direct /*direct*/) { NOT_BUILT(); }

void Wall::UpdateDirect(WallDirect /*direct*/) { NOT_BUILT(); }

void Wall::CalculateCorners() { NOT_BUILT(); }

int Wall::Corners() const { NOT_BUILT(); }

void Wall::RuneData(const std::shared_ptr<QuvData::WallRuneData>& /*rune*/) { NOT_BUILT(); }

void Wall::OnUpgradeRuneReceived(const std::shared_ptr<QuvData::WallRuneData>& /*rune*/) {
  NOT_BUILT();
}

void Wall::SetObstacle() { NOT_BUILT(); }

void Wall::SetObstacleAppearance() { NOT_BUILT(); }

bool Wall::StartTorch(float /*duration*/) { NOT_BUILT(); }

bool Wall::StartBalefire(float /*duration*/, float /*lastScale*/) { NOT_BUILT(); }

void Wall::ClearBalefire() { NOT_BUILT(); }

void Wall::SetBaleFireOffset() { NOT_BUILT(); }

void Wall::SetBaleFireMaterials() { NOT_BUILT(); }

Routine Wall::LaterClearBalefire(float /*seconds*/) { NOT_BUILT(); }

// Getter and setter share a name, and the argument decides which is called: none reads, a Direct
// writes. The mContinuousBuild pair works the same way.
Direct Wall::mLastDirect() { NOT_BUILT(); }

void Wall::mLastDirect(Direct /*direct*/) { NOT_BUILT(); }

bool Wall::mContinuousBuild() { NOT_BUILT(); }

void Wall::mContinuousBuild(bool /*on*/) { NOT_BUILT(); }
