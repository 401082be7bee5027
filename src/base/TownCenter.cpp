/*
 * Describes TownCenter as a kind of QELBuilding and its gift configuration as a record with two
 * fields, one for each of the two gift levels.
 */
#include "base/TownCenter.h"

#include "engine/time/Routine.h"

// TownCenter::TownGiftConf is an alias, so this describes the same type that the header declares
// as TownCenter_TownGiftConf.
DESCRIBE(TownCenter::TownGiftConf) { FIELDS(MiniTownLevelGift, MaxTownLevelGift); }

DESCRIBE(TownCenter, QELBuilding) {}

void TownCenter::onWake() { NOT_BUILT(); }

void TownCenter::onDestroy() { NOT_BUILT(); }

void TownCenter::Clear() { NOT_BUILT(); }

void TownCenter::InitWithPredefinedData() { NOT_BUILT(); }

void TownCenter::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

Vec3 TownCenter::GetAttackPosition(QELObject* /*attacker*/, const MapPos& /*start*/) {
  NOT_BUILT();
}

void TownCenter::StateAttacked(AttackMsg* /*message*/) { NOT_BUILT(); }

void TownCenter::StateDestory(int /*senderID*/) { NOT_BUILT(); }

void TownCenter::StateReplayDestroy(QELMessage* /*message*/) { NOT_BUILT(); }

void TownCenter::Reset() { NOT_BUILT(); }

void TownCenter::ConfirmBuild() { NOT_BUILT(); }

void TownCenter::CompleteUpgrade() { NOT_BUILT(); }

void TownCenter::CompleteMove() { NOT_BUILT(); }

QELBuilding::OperateList TownCenter::OperateCodes() { NOT_BUILT(); }

void TownCenter::ReplacedBuildPosition() { NOT_BUILT(); }

Routine TownCenter::LaterShowTownGifts() { NOT_BUILT(); }
