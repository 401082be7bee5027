/*
 * Turns the messages that reach the alliance castle into calls on its EmpireCastle. Entering
 * STATE_Idle leads straight on to STATE_Seek, where StateSeek runs on entry and on updates;
 * MSG_ChangeState then moves the castle to STATE_Attack. The castle sends these state changes to
 * itself through the MessageRouter.
 */
#include "base/buildings/EmpireCastleStateMachine.h"

#include "base/buildings/EmpireCastle.h"
#include "battle/units/AttackMsg.h"
#include "engine/object/Node.h"
#include "game/objects/MessageRouter.h"

DESCRIBE(EmpireCastleStateMachine, QELStateMachine) {}

void EmpireCastleStateMachine::onWake() { mEmpireCastle = get<EmpireCastle>(); }

// The first matching branch wins. The two replay states take whatever message comes, so they stand
// before the branches that ask for a certain one. False tells the caller that nothing here handled
// the message.
bool EmpireCastleStateMachine::Process(QELStateID state, QELMessage* message) {
  EmpireCastle& castle = *mEmpireCastle;
  const auto go = [&castle](QELStateID next) {
    MessageRouter::instance()->SendSetStateMessage(next, castle.uID, castle.uID, 0);
  };
  const bool enter = message->messageID == MSG_RESERVED_Enter;
  const bool update = message->messageID == MSG_RESERVED_Update;
  const bool change = message->messageID == MSG_ChangeState;
  if (state == STATE_ReplayChangedTarget) {
    castle.StateReplayTarget(message);
  } else if (state == STATE_ReplayDestroy) {
    castle.StateReplayDestroy(message);
  } else if (state == STATE_Gobal && message->messageID == MSG_Attack) {
    castle.StateAttacked(dynamic_cast<AttackMsg*>(message));
  } else if (state == STATE_Idle && enter) {
    go(STATE_Seek);
  } else if (state == STATE_Attack && enter) {
    castle.StateAttack();
  } else if ((state == STATE_Seek && (enter || update)) || (state == STATE_Upgrade && update)) {
    castle.StateSeek();
  } else if ((state == STATE_Seek || state == STATE_Upgrade) && change) {
    go(STATE_Attack);
  } else if (state == STATE_Destroy && enter) {
    castle.StateDestory(message->sender);
  } else if (state == STATE_Upgrade && enter) {
    castle.StateUpgrade();
  } else {
    return false;
  }
  return true;
}
