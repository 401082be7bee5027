/*
 * Carries an object through battle: a hit lowers its hit points, and when they run out a message
 * through MessageRouter asks for STATE_Destroy, whose handler tears the object down, warns its
 * attackers and records the death. A target lists its attackers, so targets must be changed
 * through the setter, which keeps both sides in step. While a recorded battle with events is
 * played, the simulation's own deaths and most of its retargeting are held back, and the
 * StateReplay handlers bring them from the record. Several virtual methods are empty or minimal
 * defaults for derived classes to replace.
 */
#include "game/objects/QELObject.h"

#include "battle/defences/HellTower.h"
#include "battle/units/Army.h"
#include "battle/units/AttackComponent.h"
#include "battle/units/AttackMsg.h"
#include "battle/units/NPC.h"
#include "battle_session/replay/RecordEvent.h"
#include "battle_session/replay/ReplayChangedTargetMsg.h"
#include "battle_session/replay/ReplayManager.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "battle_session/scenes/ReplaySceneManager.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "engine/object/Node.h"
#include "game/buildings/QELBuilding.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/ObjectData.h"
#include "game/objects/QELStateMachine.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "pet_modes/battle/PetReplayScenemanager.h"
#include "pets/buffs/RuntimeBufData.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "ui/above_objects/HealthBar.h"

DESCRIBE(QELObject, Component) { PARTS(objectID, uID, reseekRangeCount, TargetDist); }

namespace {

bool stunned(QELStateID state) { return state == STATE_Stun || state == STATE_Stun_Update; }

// What the attacker's blessings add to a hit, less what those of the one who is hit protect from.
int blessingBonus(const QELObject& attacker, const QELObject& hit) {
  constexpr int attack = 3, protection = 4;
  BlessingItemManager* blessings = BlessingItemManager::Instance();
  const int bonus = blessings->AddBlessingAnti(attacker, attack, hit.objectID);
  // Protection counts only where there is a bonus to lessen and the one who is hit has a
  // protecting blessing; otherwise the bonus stands whole.
  if (bonus <= 0 || blessings->AddBlessingAnti(hit, protection, hit.objectID) <= 0) return bonus;
  const int level = blessings->GetHpLv(hit);
  if (level <= 0) return bonus;
  const int percent = blessings->GetAtkValByHpLv(attacker, level);
  // A bonus of 50 with 30 percent protection gives 50 - 15 = 35. From 100 percent on nothing is
  // left, and the floor of 0 keeps the blessing from lowering the hit itself.
  return std::max(bonus - num::toInt(bonus * static_cast<float>(percent) / 100), 0);
}

// None unless this battle is being recorded event by event.
ReplayManager* recorder() {
  if (!Conf::GameSettingsConfManager::Instance()->HasRecordEvent()) return nullptr;
  ReplayManager* replay = ReplayManager::instance();
  // Nothing is recorded while a replay plays, so callers need only test for null.
  return replay->isReplay ? nullptr : replay;
}

}  // namespace

int QELObject::GetMinDamaged(int /*attack*/) { return 1; }

Ref<QELObject> QELObject::target() const { return mTarget; }

void QELObject::target(QELObject* target) {
  // The old target forgets this object before the new one lists it. Setting the same target again
  // therefore leaves a single entry.
  if (mTarget) mTarget->RemoveAttacker(this);
  mTarget = target;
  if (mTarget) mTarget->AddAttacker(this);
}

void QELObject::RelocateTarget(QELObject* object) {
  if (!InRecordEventMode()) target(object);
}

bool QELObject::needReseek() const { return mNeedReseek; }

void QELObject::needReseek(bool need) { mNeedReseek = need; }

void QELObject::onWake() {
  mLevel = mTotalHP = mCurHP = 0;
  mUpgradeCost = mUpgradeTime = mArmorValue = mExtraHp = 0;
  mIsReborning = false;
}

void QELObject::onDestroy() { Clear(); }

void QELObject::Clear() {
  if (mHealthBar) mHealthBar->Clear();
}

void QELObject::InitWithPredefinedData() {}

void QELObject::Init(const std::shared_ptr<ObjectData>& data,
                     const std::shared_ptr<PlayerData>& /*owner*/) {
  Init(data);
}

void QELObject::FindTarget() {}

void QELObject::StateIdle() { mCurState = STATE_Idle; }

void QELObject::StateSeek() {
  mCurState = STATE_Seek;
  // In event playback the record chooses the targets, but an NPC still looks for its own.
  if (!InRecordEventMode() || dynamic_cast<NPC*>(this)) FindTarget();
}

// The final damage is written back into the message, so CheakDeath gets what was really dealt. A
// hit of 100 against armour 30 with antiArmor 10 and a bonus of 5 does 100 - 20 + 5 = 85, before
// any addition from the building configuration.
void QELObject::StateAttacked(AttackMsg* message) {
  // Must come before the clamp below: the first call works out mExtraHp, without which hit points
  // above mTotalHP would be cut off.
  InitHealthBar();
  const Ref<QELObject> attacker = QELCamera::ActiveScene()->GetObjectFromID(message->sender, false);
  const auto* tower = dynamic_cast<const HellTower*>(attacker.get());
  // A HellTower in MultiAttack mode gets no blessing bonus, nor does an attacker that is no longer
  // in the scene.
  const bool blessed = attacker && !(tower && tower->attackMode() == HellTowerMode::MultiAttack);
  const int bonus = blessed ? blessingBonus(*attacker, *this) : 0;
  // Zero or negative damage skips armour, bonuses and the minimum. A negative amount therefore
  // raises the hit points, up to the limit of the clamp.
  if (int damage = message->damage; damage > 0) {
    // Asked with the raw damage, before armour is taken off.
    const int least = GetMinDamaged(damage);
    // Piercing more armour than there is counts as no armour; it does not add to the damage.
    const int armor = message->isRealDamage ? 0 : std::max(mArmorValue - message->antiArmor, 0);
    damage = std::max(damage - armor, 0) + bonus;
    damage += std::max(Conf::BuildingConfManager::Instance()->GetAdditionAttack(
                           attacker ? attacker->objectID : ID_None, objectID),
                       0);
    message->damage = std::max(damage, least);
  }
  mCurHP = num::clamp(mCurHP - message->damage, 0, mTotalHP + mExtraHp);
  // IsAlive goes by state and not by hit points, so the killing hit still empties the bar.
  if (IsAlive()) mHealthBar->UpdateHP(mCurHP, mTotalHP + mExtraHp);
  CheakDeath(message);
}

void QELObject::CheakDeath(AttackMsg* message) {
  // In event playback an object may stand at 0 hit points until the record tells of its death.
  if (mCurHP >= 1 || InRecordEventMode()) return;
  MessageRouter::instance()->SendSetStateMessage(STATE_Destroy, message->receiver, message->sender,
                                                 0);
  SetKillReward(message);
}

void QELObject::StateDestory(int senderID) {
  if (InRecordEventMode()) return;
  // Set before DoDestroy, so that IsAlive already answers false when the attackers are told.
  mCurState = STATE_Destroy;
  DoDestroy(true);
  RecordReplayChangeState(senderID);
  ClearAllPetBuffs();
}

void QELObject::StateReplayTarget(QELMessage* message) {
  // Going to STATE_Seek would make an object in these states count as alive again, so a recorded
  // target is ignored.
  if (mCurState == STATE_SPRING || mCurState == STATE_SPRING_Update) return;
  mCurState = STATE_Seek;
  SetReplayTarget(dynamic_cast<ReplayChangedTargetMsg*>(message));
}

void QELObject::SetReplayTarget(ReplayChangedTargetMsg* message) {
  target(QELCamera::ActiveScene()->GetObjectFromID(message->targetUid, false));
}

void QELObject::SetReplayTarget(QELObject* /*target*/) {}

// Works in event playback, where StateDestory returns at once, and records nothing, since the
// death itself came from a record.
void QELObject::StateReplayDestroy(QELMessage* /*message*/) {
  mCurState = STATE_Destroy;
  DoDestroy(true);
  ClearAllPetBuffs();
}

void QELObject::StateSpring(int /*senderID*/) {}

void QELObject::StateStun(int /*senderID*/) {}

void QELObject::AdjustHpOffset() {}

bool QELObject::CanBeAttack() const { return IsAlive(); }

bool QELObject::CanSearchTgt() const {
  return IsAlive() && !stunned(mCurState) && mCurState != STATE_Upgrade;
}

void QELObject::SetKillReward(AttackMsg* message) {
  const Ref<QELObject> killer = QELCamera::ActiveScene()->GetObjectFromID(message->sender, false);
  const auto* pet = dynamic_cast<const QelPet::UIQelPet*>(killer.get());
  // Only a pet that has data is rewarded; other killers, or one that is gone, are passed over.
  if (pet && pet->Data()) pet->Data()->SetKillRewardCd();
}

std::shared_ptr<QelPet::RuntimeBufData> QELObject::InstBufData() {
  if (!mBufData) mBufData = QelPet::RuntimeBufData::NewInstance();
  return mBufData;
}

std::shared_ptr<QelPet::RuntimeBufData> QELObject::BufData() const { return mBufData; }

void QELObject::AddBattleBuff(const std::shared_ptr<QuvData::BattleBuffData>& /*buff*/) {}

void QELObject::FixedUpdateBattleBuffs() {}

// Only marks that a new target is wanted; mTarget stays as it is until the setter is called.
void QELObject::TellAttackerDaze() { needReseek(true); }

// Sets both ends of the damage range to one value, so that they no longer differ.
void QELObject::SetInstantAtk(int value) {
  mAttackComponent->damage(value);
  mAttackComponent->damageMax(value);
}

void QELObject::StopAttack() { enabled(false); }

void QELObject::BulletDamage(Vec3 /*hitPos*/) {}

bool QELObject::UseFSM() const { return false; }

// Only this setter updates mLastState. Handlers such as StateIdle assign mCurState directly and
// leave it alone.
void QELObject::State(QELStateID state) { mLastState = std::exchange(mCurState, state); }

int QELObject::targetID() const {
  const Ref<QELObject> object = target();
  return object ? object->uID : 0;
}

void QELObject::AddAttacker(QELObject* attacker) {
  // Null and repeated attackers are ignored, so DoDestroy tells each one once.
  if (attacker &&
      std::find(mAttackerList.begin(), mAttackerList.end(), attacker) == mAttackerList.end()) {
    mAttackerList.push_back(attacker);
  }
}

void QELObject::RemoveAttacker(QELObject* attacker) { std::erase(mAttackerList, attacker); }

void QELObject::SetStateMachine(QELStateMachine* machine) { mStateMachine = machine; }

bool QELObject::ProcessStateMachine(QELStateID state, QELMessage* message) {
  return mStateMachine && mStateMachine->Process(state, message);
}

// All of it must hold: a replay is playing, it has events, and the active scene is one of the two
// replay scenes. Otherwise the object finds its targets and dies by the simulation.
bool QELObject::InRecordEventMode() const {
  const ReplayManager* replay = ReplayManager::instance();
  if (!replay || !replay->isReplay || !replay->hasRcEvents) return false;
  return QELCamera::ActiveScene<ReplaySceneManager>() ||
         QELCamera::ActiveScene<QelPet::PetReplayScenemanager>();
}

bool QELObject::IsBattleEnd() const {
  const auto battle = QELCamera::ActiveScene<HighLimitSceneManger>();
  return battle && battle->IsBattleEnd();
}

bool QELObject::IsAttacker() const { return mObjData && mObjData->IsAttacker(); }

bool QELObject::IsMoveLimited() const { return !IsAlive() || stunned(mCurState); }

void QELObject::InitHealthBar() {
  const auto* army = dynamic_cast<const Army*>(this);
  if (!mHealthBar) {
    // Worked out only when the bar is first made, before a hit lowers mCurHP: 1200 of 1000 hit
    // points gives 200 extra.
    if (mCurHP > mTotalHP) mExtraHp = mCurHP - mTotalHP;
    mHealthBar = add<HealthBar>();
  }
  // An object that is not alive has the component by now, but its bar is not set up.
  if (!IsAlive()) return;
  mHealthBar->Init(this, mUIYOffset, static_cast<float>(mTotalHP + mExtraHp),
                   !army || army->friend_(), dynamic_cast<QELBuilding*>(this));
}

void QELObject::DoDestroy(bool clearHealthBar) {
  if (clearHealthBar && mHealthBar) mHealthBar->Clear();
  // A copy, because an attacker that is told may change its target at once, which takes it out of
  // mAttackerList during the loop.
  const std::vector<Ref<QELObject>> attackers = mAttackerList;
  // Once the battle has ended nobody is sent to look for another target.
  if (!IsBattleEnd()) {
    for (const Ref<QELObject>& attacker : attackers) {
      if (attacker && attacker->IsAlive()) attacker->TellAttackerDaze();
    }
  }
  mAttackerList.clear();
}

void QELObject::ClearAllPetBuffs() {
  if (mBufData) mBufData->ClearAllBattleBuffs();
}

// Removes nothing from the list: it only raises the flag when the present target or one of the
// given ones can no longer be attacked. Null entries are skipped, and the flag is never lowered
// here.
void QELObject::ClearCanotBeAttacks(const std::vector<Ref<QELObject>>& targets) {
  const auto lost = [](const Ref<QELObject>& object) { return object && !object->CanBeAttack(); };
  if (lost(target()) || std::any_of(targets.begin(), targets.end(), lost)) mNeedReseek = true;
}

// The extra part is dropped and the object is full at the new total.
void QELObject::SetExtraTotalHp(int total) {
  mExtraHp = 0;
  mTotalHP = mCurHP = total;
}

// Takes the damage off as given, without armour, bonuses or minimum.
void QELObject::SetExtraAttaced(int damage) {
  constexpr float shownFor = 8;
  InitHealthBar();
  mCurHP -= damage;
  mHealthBar->UpdateHP(mCurHP, mTotalHP + mExtraHp);
  mHealthBar->SetOnceShowTime(shownFor);
}

// Each call returns the same message, so its values last only until the next hit is filled in.
AttackMsg* QELObject::AtkMsg() {
  if (!mAtkMsg) mAtkMsg = std::make_shared<AttackMsg>();
  return mAtkMsg.get();
}

// Hands the hit straight to StateAttacked without the router. The damage must be set anew each
// time, because StateAttacked overwrites it with its result.
void QELObject::FSMStateAttacked(int senderID, int damage, int antiArmor) {
  AttackMsg* message = AtkMsg();
  message->sender = senderID;
  message->receiver = uID;
  message->damage = damage;
  message->antiArmor = antiArmor;
  StateAttacked(message);
}

void QELObject::RecordReplayChangeTargetEvent(QELObject* target) {
  ReplayManager* replay = recorder();
  if (!replay) return;
  const auto event = std::make_shared<ChangeTargetEvent>();
  event->recvier = uID;
  event->rover = target->uID;
  // Only an Army has a search position; for other objects x and z keep their defaults.
  if (const auto* army = dynamic_cast<const Army*>(this)) {
    event->x = text::fixed(army->SearchPos().x, 3);
    event->z = text::fixed(army->SearchPos().z, 3);
  }
  replay->SetRecordEvent(event);
}

void QELObject::RecordReplayChangeTargetEvent(const std::vector<Ref<QELObject>>& targets) {
  ReplayManager* replay = recorder();
  if (!replay) return;
  const auto event = std::make_shared<ChangeMultiTargetsEvent>();
  event->recvier = uID;
  // Sized beforehand because the transform writes in place. The targets must not contain null,
  // while an empty list records an event without targets.
  event->rovers = Array<int>(static_cast<int>(targets.size()));
  std::transform(targets.begin(), targets.end(), event->rovers.begin(),
                 [](const Ref<QELObject>& target) { return target->uID; });
  replay->SetRecordEvent(event);
}

// The fallen get their tombstones also when replays need no events.
void QELObject::RecordReplayChangeState(int senderID) {
  if (ReplayManager* replay = recorder()) return replay->SetRecordDeadEvent(this, senderID);
  // There is no recorder either when events are off or when a replay plays; only the first case
  // stores the dead.
  if (!ReplayManager::instance()->isReplay) ReplayManager::instance()->SetDeadData(this);
}

void QELObject::RecordReplayCustomState(int senderID, QELStateID state) {
  ReplayManager* replay = recorder();
  if (!replay) return;
  const auto event = std::make_shared<CustomStateEvent>();
  event->sender = senderID;
  event->recvier = uID;
  event->toState = state;
  replay->SetRecordEvent(event);
}

void QELObject::TestRobReset() {
  mCurHP = mTotalHP;
  // Leaving the destroyed state makes IsAlive true again, except for a sample.
  mCurState = STATE_Idle;
}
