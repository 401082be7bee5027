/*
 * Steers a dungeon castle by passing each message to the state method that fits the current state
 * and the message's ID. Seeking runs on entry and again with each update, while a change message
 * leads from Idle to Seek, from Seek to Attack and from Upgrade to Idle. The result tells the
 * caller whether the message meant anything in that state.
 */
#include "battle/defences/DungeonStateMachine.h"

#include "battle/defences/DungeonCastle.h"
#include "battle/units/AttackMsg.h"
#include "engine/object/Node.h"
#include "game/MessageRouter.h"

DESCRIBE(DungeonStateMachine, QELStateMachine) {}

// Process dereferences this pointer with no check, so the castle has to be found here before the
// first message comes.
void DungeonStateMachine::onWake() { mCastle = get<ZVTools::DungeonCastle>(); }

// As a tower's, but it does not shoot.
bool DungeonStateMachine::Process(QELStateID state, QELMessage* message) {
  ZVTools::DungeonCastle& castle = *mCastle;
  const bool enter = message->messageID == MSG_RESERVED_Enter;
  const bool change = message->messageID == MSG_ChangeState;
  // The castle is both sender and receiver: a change of state goes through the router as a message
  // to itself.
  const auto go = [&](QELStateID next) {
    MessageRouter::instance()->SendSetStateMessage(next, castle.uID, castle.uID, 0);
  };
  if (state == STATE_ReplayChangedTarget) {
    castle.StateReplayTarget(message);
  } else if (state == STATE_ReplayDestroy) {
    castle.StateReplayDestroy(message);
  } else if (state == STATE_Gobal && message->messageID == MSG_Attack) {
    castle.StateAttacked(dynamic_cast<AttackMsg*>(message));
  } else if (state == STATE_Idle && enter) {
    castle.StateIdle();
  } else if (state == STATE_Idle && change) {
    go(STATE_Seek);
  } else if (state == STATE_Seek && (enter || message->messageID == MSG_RESERVED_Update)) {
    castle.StateSeek();
  } else if (state == STATE_Seek && change) {
    go(STATE_Attack);
  } else if (state == STATE_Destroy && enter) {
    castle.StateDestory(message->sender);
  } else if (state == STATE_Upgrade && enter) {
    castle.StateUpgrade();
  } else if (state == STATE_Upgrade && change) {
    go(STATE_Idle);
  } else {
    // Entering Attack counts as handled though nothing is done for it here; all other pairs that
    // reach this line give false.
    return state == STATE_Attack && enter;
  }
  return true;
}
