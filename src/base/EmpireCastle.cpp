/*
 * Describes a building on top of QELBuilding whose methods fall into three groups. One follows the
 * building's life through Init, Reset, upgrade and selection, one covers the idle, seek, attack
 * and destroy states, and one handles armies through ArmyData records and Army objects.
 */
#include "base/EmpireCastle.h"

// Listed under STATICS, so the buffer belongs to the class and is shared by all castles rather
// than held by each one.
DESCRIBE(EmpireCastle, QELBuilding) { STATICS(mMilitaryBuf); }

void EmpireCastle::onWake() { NOT_BUILT(); }

void EmpireCastle::Clear() { NOT_BUILT(); }

void EmpireCastle::InitWithPredefinedData() { NOT_BUILT(); }

void EmpireCastle::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

// Differs from the overload above only by the owner argument, so the argument count at the call
// picks between them.
void EmpireCastle::Init(const std::shared_ptr<ObjectData>& /*data*/,
                        const std::shared_ptr<PlayerData>& /*owner*/) {
  NOT_BUILT();
}

void EmpireCastle::FindTarget() { NOT_BUILT(); }

void EmpireCastle::StateIdle() { NOT_BUILT(); }

void EmpireCastle::StateSeek() { NOT_BUILT(); }

void EmpireCastle::StateDestory(int /*senderID*/) { NOT_BUILT(); }

void EmpireCastle::SetReplayTarget(ReplayChangedTargetMsg* /*message*/) { NOT_BUILT(); }

void EmpireCastle::StateReplayDestroy(QELMessage* /*message*/) { NOT_BUILT(); }

void EmpireCastle::Reset() { NOT_BUILT(); }

void EmpireCastle::ConfirmBuild() { NOT_BUILT(); }

void EmpireCastle::CompleteUpgrade() { NOT_BUILT(); }

void EmpireCastle::Select() { NOT_BUILT(); }

void EmpireCastle::UnSelect() { NOT_BUILT(); }

QELBuilding::OperateList EmpireCastle::OperateCodes() { NOT_BUILT(); }

void EmpireCastle::onStep() { NOT_BUILT(); }

void EmpireCastle::StateAttack() { NOT_BUILT(); }

MapPos EmpireCastle::birthPoint() const { NOT_BUILT(); }

int EmpireCastle::lastRequestTime() const { NOT_BUILT(); }

// Shares its name with the const getter above; passing an int selects this one.
void EmpireCastle::lastRequestTime(int /*time*/) { NOT_BUILT(); }

void EmpireCastle::GetArmy(const std::shared_ptr<ArmyData>& /*data*/) { NOT_BUILT(); }

void EmpireCastle::ConsumeArmy(Army* /*army*/) { NOT_BUILT(); }

void EmpireCastle::ConsumeAllArmy() { NOT_BUILT(); }

void EmpireCastle::RefillCastleArmy() { NOT_BUILT(); }

void EmpireCastle::InitCastleArmy() { NOT_BUILT(); }

void EmpireCastle::UpdateEmpireBadge(int /*bannerId*/) { NOT_BUILT(); }

void EmpireCastle::Join() { NOT_BUILT(); }

void EmpireCastle::Leave() { NOT_BUILT(); }

void EmpireCastle::InitOperateHint() { NOT_BUILT(); }

int EmpireCastle::CalculateHoused() const { NOT_BUILT(); }
