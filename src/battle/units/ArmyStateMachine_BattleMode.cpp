/*
 * Routes a message for a troop in battle to the matching method of Army. Death, replay, spring,
 * stun and weakness are picked out by state first; the rest is looked up in a table of state and
 * message. There MSG_ChangeState leads from seek to move to attack, and the way back is an order
 * to seek that the troop sends itself when an attack cycle ends with no target in reach.
 */
#include "battle/units/ArmyStateMachine_BattleMode.h"

#include "battle/units/Army.h"
#include "battle/units/AttackMsg.h"
#include "battle/units/StateRule.h"
#include "engine/object/Node.h"

DESCRIBE(ArmyStateMachine_BattleMode, QELStateMachine) {}

void ArmyStateMachine_BattleMode::onWake() { mArmy = get<Army>(); }

static constexpr StateRule<Army> rules[] = {
    {STATE_Gobal, MSG_RESERVED_Enter, go<STATE_Seek>},
    {STATE_Gobal, MSG_Attack,
     [](Army& army, QELMessage& hit) { army.StateAttacked(dynamic_cast<AttackMsg*>(&hit)); }},
    {STATE_Gobal, MSG_ShockBack, stay},
    {STATE_Idle, MSG_RESERVED_Enter, [](Army& army, QELMessage&) { army.StateIdle(); }},
    {STATE_Attack, MSG_RESERVED_Enter, [](Army& army, QELMessage&) { army.StateAttack(); }},
    {STATE_Seek, MSG_RESERVED_Enter, [](Army& army, QELMessage&) { army.StateSeek(); }},
    {STATE_Seek, MSG_ChangeState, go<STATE_Move>},
    {STATE_Move, MSG_RESERVED_Enter, stay},
    {STATE_Move, MSG_RESERVED_Update, [](Army& army, QELMessage&) { army.StateMove(); }},
    {STATE_Move, MSG_ChangeState, go<STATE_Attack>},
};

bool ArmyStateMachine_BattleMode::Process(QELStateID state, QELMessage* message) {
  if (!mArmy) return true;
  const bool enter = message->messageID == MSG_RESERVED_Enter;
  // Death is handled before the test for flying, so that a troop can die in the air as well.
  if (state == STATE_Destroy) {
    if (enter) mArmy->StateDestory(message->sender);
    return enter;
  }
  if (state == STATE_ReplayDestroy) {
    mArmy->StateReplayDestroy(message);
    return false;
  }
  if (mArmy->State() == STATE_SPRING_Update) return true;  // it flies and hears nothing
  switch (state) {
    case STATE_ReplayChangedTarget:
      mArmy->StateReplayTarget(message);
      return false;
    case STATE_SPRING:
      mArmy->StateSpring(message->sender);
      return true;
    // StateStun runs on entry; other messages in this state are answered with true and do nothing.
    case STATE_Stun:
      if (enter) mArmy->StateStun(message->sender);
      return true;
    case STATE_Weak:
      if (enter) mArmy->StateWeakMode(message->sender);
      return true;
    default:
      return applyRule(rules, *mArmy, state, *message);
  }
}
