/*
 * Describes the component that buildings and avatars derive from, and defines the methods they
 * share. Attacks are passed as an AttackMsg, or as separate numbers in FSMStateAttacked. Targets
 * are set through pointers, and a family of Record methods takes target and state changes for
 * replays.
 */
#include "game/QELObject.h"

DESCRIBE(QELObject, Component) { PARTS(objectID, uID, reseekRangeCount, TargetDist); }

int QELObject::GetMinDamaged(int /*attack*/) { NOT_BUILT(); }

Ref<QELObject> QELObject::target() const { NOT_BUILT(); }

// Shares its name with the getter above: without an argument the target is read, with one it is
// set. target(nullptr) therefore picks this setter.
void QELObject::target(QELObject* /*target*/) { NOT_BUILT(); }

void QELObject::RelocateTarget(QELObject* /*target*/) { NOT_BUILT(); }

bool QELObject::needReseek() const { NOT_BUILT(); }

// The setter of the pair. Numbers and pointers convert to bool silently, so a wrong argument can
// still compile.
void QELObject::needReseek(bool /*need*/) { NOT_BUILT(); }

void QELObject::onWake() { NOT_BUILT(); }

void QELObject::onDestroy() { NOT_BUILT(); }

void QELObject::Clear() { NOT_BUILT(); }

void QELObject::InitWithPredefinedData() { NOT_BUILT(); }

// The owner comes as a second argument here, while the Init methods of QELBuilding and QELAvatar
// take the data alone.
void QELObject::Init(const std::shared_ptr<ObjectData>& /*data*/,
                     const std::shared_ptr<PlayerData>& /*owner*/) {
  NOT_BUILT();
}

void QELObject::FindTarget() { NOT_BUILT(); }

void QELObject::StateIdle() { NOT_BUILT(); }

void QELObject::StateSeek() { NOT_BUILT(); }

void QELObject::StateAttacked(AttackMsg* /*message*/) { NOT_BUILT(); }

void QELObject::CheakDeath(AttackMsg* /*message*/) { NOT_BUILT(); }

void QELObject::StateDestory(int /*senderID*/) { NOT_BUILT(); }

// Receives the base message type, while SetReplayTarget wants a ReplayChangedTargetMsg. Getting
// from one to the other needs a cast, which is valid only if the message really is of that type.
void QELObject::StateReplayTarget(QELMessage* /*message*/) { NOT_BUILT(); }

void QELObject::SetReplayTarget(ReplayChangedTargetMsg* /*message*/) { NOT_BUILT(); }

// Overloaded with the message version on pointer type alone, so a bare nullptr is ambiguous and
// must be cast to one of the two.
void QELObject::SetReplayTarget(QELObject* /*target*/) { NOT_BUILT(); }

void QELObject::StateReplayDestroy(QELMessage* /*message*/) { NOT_BUILT(); }

void QELObject::StateSpring(int /*senderID*/) { NOT_BUILT(); }

void QELObject::StateStun(int /*senderID*/) { NOT_BUILT(); }

void QELObject::AdjustHpOffset() { NOT_BUILT(); }

bool QELObject::CanBeAttack() const { NOT_BUILT(); }

bool QELObject::CanSearchTgt() const { NOT_BUILT(); }

void QELObject::SetKillReward(AttackMsg* /*message*/) { NOT_BUILT(); }

std::shared_ptr<QelPet::RuntimeBufData> QELObject::InstBufData() { NOT_BUILT(); }

// Const, unlike InstBufData, so of the two this is the one that can be called on a const object.
std::shared_ptr<QelPet::RuntimeBufData> QELObject::BufData() const { NOT_BUILT(); }

void QELObject::AddBattleBuff(const std::shared_ptr<QuvData::BattleBuffData>& /*buff*/) {
  NOT_BUILT();
}

void QELObject::FixedUpdateBattleBuffs() { NOT_BUILT(); }

void QELObject::TellAttackerDaze() { NOT_BUILT(); }

void QELObject::SetInstantAtk(int /*value*/) { NOT_BUILT(); }

void QELObject::StopAttack() { NOT_BUILT(); }

void QELObject::BulletDamage(Vec3 /*hitPos*/) { NOT_BUILT(); }

bool QELObject::UseFSM() const { NOT_BUILT(); }

// An int does not turn into a QELStateID by itself, so a state kept as a number needs a cast.
void QELObject::State(QELStateID /*state*/) { NOT_BUILT(); }

int QELObject::targetID() const { NOT_BUILT(); }

void QELObject::AddAttacker(QELObject* /*attacker*/) { NOT_BUILT(); }

void QELObject::RemoveAttacker(QELObject* /*attacker*/) { NOT_BUILT(); }

void QELObject::SetStateMachine(QELStateMachine* /*machine*/) { NOT_BUILT(); }

bool QELObject::ProcessStateMachine(QELStateID /*state*/, QELMessage* /*message*/) { NOT_BUILT(); }

bool QELObject::InRecordEventMode() const { NOT_BUILT(); }

bool QELObject::IsBattleEnd() const { NOT_BUILT(); }

bool QELObject::IsAttacker() const { NOT_BUILT(); }

bool QELObject::IsAlive() const { NOT_BUILT(); }

bool QELObject::IsMoveLimited() const { NOT_BUILT(); }

void QELObject::InitHealthBar() { NOT_BUILT(); }

void QELObject::DoDestroy(bool /*clearHealthBar*/) { NOT_BUILT(); }

void QELObject::ClearAllPetBuffs() { NOT_BUILT(); }

void QELObject::ClearCanotBeAttacks(const std::vector<Ref<QELObject>>& /*targets*/) { NOT_BUILT(); }

void QELObject::SetExtraTotalHp(int /*total*/) { NOT_BUILT(); }

void QELObject::SetExtraAttaced(int /*damage*/) { NOT_BUILT(); }

AttackMsg* QELObject::AtkMsg() { NOT_BUILT(); }

// Three ints in a row: sender, damage and antiArmor compile in whatever order they are given.
void QELObject::FSMStateAttacked(int /*senderID*/, int /*damage*/, int /*antiArmor*/) {
  NOT_BUILT();
}

void QELObject::RecordReplayChangeTargetEvent(QELObject* /*target*/) { NOT_BUILT(); }

// For several targets at once. A bare {} picks the pointer overload above, as a null pointer; to
// pass an empty list, name the vector type.
void QELObject::RecordReplayChangeTargetEvent(const std::vector<Ref<QELObject>>& /*targets*/) {
  NOT_BUILT();
}

void QELObject::RecordReplayChangeState(int /*senderID*/) { NOT_BUILT(); }

// Takes the state explicitly, which RecordReplayChangeState does not.
void QELObject::RecordReplayCustomState(int /*senderID*/, QELStateID /*state*/) { NOT_BUILT(); }

void QELObject::TestRobReset() { NOT_BUILT(); }
