/*
 * Describes the avatar kind of QELObject with its helper records, and defines its methods.
 * GetTakeoffPos hands its answer back as a TakeoffDef, while sOffCnf gives access to a
 * TakeoffConf.
 */
#include "game/QELAvatar.h"

DESCRIBE(QELAvatar::QelConstraints) {
  FIELDS(Online, freezePosition, freezeRotation, freezeOffset);
}

bool QELAvatar_QelConstraints::NeedFreeze(Vec3 /*current*/, Vec3 /*destination*/) const {
  NOT_BUILT();
}

// Both arguments are copies, so the caller's vectors stay as they were and only the returned one
// can carry a result.
Vec3 QELAvatar_QelConstraints::ScalePosition(Vec3 /*current*/, Vec3 /*destination*/) const {
  NOT_BUILT();
}

Vec3 QELAvatar_QelConstraints::ScaleRotation(Vec3 /*current*/, Vec3 /*destination*/) const {
  NOT_BUILT();
}

DESCRIBE(QELAvatar::TakeoffDef) { FIELDS(offPos, offWeight, bFound); }

DESCRIBE(QELAvatar::TakeoffConf) { FIELDS(canTakeoffTheWall); }

// mShadow and mRoot are paired with strings that are written apart from the members, so renaming a
// member leaves its string as it was.
DESCRIBE(QELAvatar, QELObject) {
  PART(mShadow, "Shadow");
  PART(mRoot, "Root");
  PARTS(meshRender, levelMats, constraints, mReseekCauseWallDestory);
  // Listed by method name, so renaming OnChangedDir means changing this entry too.
  HANDLERS(OnChangedDir);
}

void QELAvatar::onWake() { NOT_BUILT(); }

void QELAvatar::onDestroy() { NOT_BUILT(); }

void QELAvatar::InitWithPredefinedData() { NOT_BUILT(); }

// Takes no owner, unlike the two-argument QELObject::Init. A method of this name in the class
// hides the base one unless a using-declaration brings it in.
void QELAvatar::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

Vec3 QELAvatar::GetAttackPosition(QELObject* /*attacker*/, const MapPos& /*start*/) { NOT_BUILT(); }

void QELAvatar::StateSeek() { NOT_BUILT(); }

void QELAvatar::StateDestory(int /*senderID*/) { NOT_BUILT(); }

void QELAvatar::StateReplayDestroy(QELMessage* /*message*/) { NOT_BUILT(); }

void QELAvatar::StateSpring(int /*senderID*/) { NOT_BUILT(); }

void QELAvatar::StateStun(int /*senderID*/) { NOT_BUILT(); }

void QELAvatar::onFrame() { NOT_BUILT(); }

void QELAvatar::onStep() { NOT_BUILT(); }

void QELAvatar::StateMove() { NOT_BUILT(); }

void QELAvatar::OnChangedDir(Vec3 /*dir*/) { NOT_BUILT(); }

void QELAvatar::AsyncHideAvatar() { NOT_BUILT(); }

void QELAvatar::TraceSeek() { NOT_BUILT(); }

void QELAvatar::ArriveAtDestination() { NOT_BUILT(); }

void QELAvatar::UpdateLevelMaterial() { NOT_BUILT(); }

bool QELAvatar::ShowDeadEffect() const { NOT_BUILT(); }

// An overload of its own beside the one without arguments: TraceSeek(nullptr) still lands here,
// not there.
void QELAvatar::TraceSeek(QELObject* /*target*/) { NOT_BUILT(); }

void QELAvatar::HideAvatar() { NOT_BUILT(); }

void QELAvatar::ClearMaterials() { NOT_BUILT(); }

Vec3 QELAvatar::LastValidPos() const { NOT_BUILT(); }

bool QELAvatar::StandInBuilding(Vec3 /*pos*/) const { NOT_BUILT(); }

void QELAvatar::StartSpring(int /*senderID*/) { NOT_BUILT(); }

void QELAvatar::UpdateSpring() { NOT_BUILT(); }

void QELAvatar::StopSpring() { NOT_BUILT(); }

void QELAvatar::StartStun(int /*senderID*/) { NOT_BUILT(); }

void QELAvatar::UpdateStun() { NOT_BUILT(); }

void QELAvatar::StonebowlerDamage(int /*senderID*/) { NOT_BUILT(); }

void QELAvatar::StateWeakMode(int /*senderID*/) { NOT_BUILT(); }

void QELAvatar::UpdateWeakMode() { NOT_BUILT(); }

void QELAvatar::StateFroze() { NOT_BUILT(); }

void QELAvatar::JumpThroughWall(float /*moveStep*/) { NOT_BUILT(); }

void QELAvatar::StopJump() { NOT_BUILT(); }

float QELAvatar::JumpHeight(float /*dis*/) { NOT_BUILT(); }

Vec3 QELAvatar::TakeoffWall() { NOT_BUILT(); }

// Returned by value, so the position, its weight and the bFound flag travel together and the
// caller owns its copy.
QELAvatar::TakeoffDef QELAvatar::GetTakeoffPos(const MapPos& /*direction*/, int /*len*/) {
  NOT_BUILT();
}

QELAvatar::TakeoffConf* QELAvatar::sOffCnf() { NOT_BUILT(); }
