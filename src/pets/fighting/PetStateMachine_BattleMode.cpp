/*
 * Turns states and messages into calls on UIQelPet, with one machine for battle, one for home and
 * one for following a hero. Each Process lets obeyRecord see a recorded order before it looks up
 * state and message in its own table of rules. The battle machine also settles some states by hand
 * before its table. All three find their pet in onWake and answer true without one.
 */
#include "pets/fighting/PetStateMachine_BattleMode.h"

#include "battle/units/AttackMsg.h"
#include "battle/units/StateRule.h"
#include "engine/object/Node.h"
#include "pets/fighting/UIQelPet.h"

using QelPet::UIQelPet;

// A message of another type reaches the pet as null.
static constexpr auto hit = [](UIQelPet& pet, QELMessage& message) {
  pet.StateAttacked(dynamic_cast<AttackMsg*>(&message));
};
static constexpr auto idle = [](UIQelPet& pet, QELMessage&) { pet.StateIdle(); };
static constexpr auto seek = [](UIQelPet& pet, QELMessage&) { pet.StateSeek(); };
static constexpr auto move = [](UIQelPet& pet, QELMessage&) { pet.StateMove(); };
static constexpr auto die = [](UIQelPet& pet, QELMessage& order) {
  pet.StateDestory(order.sender);
};

// Who has come to a wall that stood in its way goes on only when the wall is gone.
static void arrive(UIQelPet& pet, QELMessage& message) {
  // The flag is used up here, so the next MSG_ChangeState leads to the attack if there is still a
  // target.
  if (pet.MoveToWall()) return pet.ClearRelocateFlag();
  if (pet.target()) go<STATE_Attack>(pet, message);
}

// UpdateAI starts a fight by entering STATE_Gobal, which leads on to the search. From there the
// way goes to Move and, through arrive, to Attack. STATE_Destroy has no rule because Process deals
// with it beforehand.
static constexpr StateRule<UIQelPet> fighting[] = {
    {STATE_Gobal, MSG_Attack, hit},
    {STATE_Gobal, MSG_RESERVED_Enter, go<STATE_Seek>},
    {STATE_Idle, MSG_RESERVED_Enter, idle},
    {STATE_Attack, MSG_RESERVED_Enter, [](UIQelPet& pet, QELMessage&) { pet.StateAttack(); }},
    {STATE_Seek, MSG_RESERVED_Enter, seek},
    {STATE_Seek, MSG_ChangeState, go<STATE_Move>},
    {STATE_Move, MSG_RESERVED_Enter, stay},
    {STATE_Move, MSG_ChangeState, arrive},
    {STATE_Move, MSG_RESERVED_Update, move},
};

// A round without attack: from Seek to Move, on arrival to Idle, and from there to Seek again.
static constexpr StateRule<UIQelPet> strolling[] = {
    {STATE_Gobal, MSG_Attack, hit},
    {STATE_Gobal, MSG_RESERVED_Enter, go<STATE_Seek>},
    {STATE_Idle, MSG_RESERVED_Enter, idle},
    {STATE_Idle, MSG_ChangeState, go<STATE_Seek>},
    {STATE_Seek, MSG_RESERVED_Enter, seek},
    {STATE_Seek, MSG_ChangeState, go<STATE_Move>},
    {STATE_Destroy, MSG_RESERVED_Enter, die},
    {STATE_Move, MSG_RESERVED_Enter, stay},
    {STATE_Move, MSG_ChangeState, go<STATE_Idle>},
    {STATE_Move, MSG_RESERVED_Update, move},
};

// There is no search here, since the way is copied from the hero. CheckFollowing sets STATE_Move
// and enters it when the hero is far enough ahead.
static constexpr StateRule<UIQelPet> following[] = {
    {STATE_Destroy, MSG_RESERVED_Enter, die},
    {STATE_Move, MSG_RESERVED_Enter, stay},
    {STATE_Move, MSG_ChangeState, go<STATE_Idle>},
    {STATE_Move, MSG_RESERVED_Update, move},
};

// What a record orders is never handled for good: others may look at it, too.
static bool obeyRecord(UIQelPet& pet, QELStateID state, QELMessage* message) {
  if (state == STATE_ReplayChangedTarget) pet.StateReplayTarget(message);
  if (state == STATE_ReplayDestroy) pet.StateReplayDestroy(message);
  return state == STATE_ReplayChangedTarget || state == STATE_ReplayDestroy;
}

DESCRIBE(PetStateMachine_BattleMode, QELStateMachine) {}

void PetStateMachine_BattleMode::onWake() { mPet = get<UIQelPet>(); }

bool PetStateMachine_BattleMode::Process(QELStateID state, QELMessage* message) {
  if (!mPet) return true;
  const bool enter = message->messageID == MSG_RESERVED_Enter;
  // Comes before the test for a springing pet, so that such a pet can still be destroyed. Messages
  // other than the entry are left unhandled.
  if (state == STATE_Destroy) {
    if (enter) mPet->StateDestory(message->sender);
    return enter;
  }
  // While the pet springs, other messages count as done and are dropped; only a recorded
  // destruction gets through.
  if (state != STATE_ReplayDestroy && mPet->State() == STATE_SPRING_Update) return true;
  if (obeyRecord(*mPet, state, message)) return false;
  switch (state) {
    case STATE_SPRING:
      mPet->StateSpring(message->sender);
      return true;
    case STATE_Stun:
      if (enter) mPet->StateStun(message->sender);
      return true;
    case STATE_Weak:
      if (enter) mPet->StateWeakMode(message->sender);
      return true;
    case State_Patrol:
      mPet->StatePatrolling();
      return message->messageID != MSG_Attack;  // hits hurt it there, too
    case STATE_Seek:
      // Each update during the search checks the aim again, while the entry into the state goes on
      // to the table.
      if (message->messageID == MSG_RESERVED_Update) {
        mPet->CheckStateSeek();
        return false;
      }
      break;
    default:
      break;
  }
  return applyRule(fighting, *mPet, state, *message);
}

DESCRIBE(PetStateMachine_BuildMode, QELStateMachine) {}

void PetStateMachine_BuildMode::onWake() { mPet = get<UIQelPet>(); }

bool PetStateMachine_BuildMode::Process(QELStateID state, QELMessage* message) {
  if (!mPet) return true;
  // A recorded order gives false at once and does not reach the table.
  return !obeyRecord(*mPet, state, message) && applyRule(strolling, *mPet, state, *message);
}

void PetStateMachine_BuildMode::SetArmy(UIQelPet* unit) { mPet = unit; }

DESCRIBE(PetStateMachine_FollowMode, QELStateMachine) {}

void PetStateMachine_FollowMode::onWake() { mPet = get<UIQelPet>(); }

bool PetStateMachine_FollowMode::Process(QELStateID state, QELMessage* message) {
  if (!mPet) return true;
  return !obeyRecord(*mPet, state, message) && applyRule(following, *mPet, state, *message);
}

void PetStateMachine_FollowMode::SetArmy(UIQelPet* unit) { mPet = unit; }
