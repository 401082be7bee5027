// The states that towers, castles and the posts of heroes share: they rest, look around, attack,
// are built and fall.
#pragma once

#include "battle/units/AttackMsg.h"
#include "game/objects/MessageRouter.h"

// False when the message means nothing in this state. Who cannot attack has no StateAttack.
template <class Guard>
bool processGuard(Guard& guard, QELStateID state, QELMessage* message) {
  const bool enter = message->messageID == MSG_RESERVED_Enter;
  const bool change = message->messageID == MSG_ChangeState;
  const auto go = [&](QELStateID next) {
    MessageRouter::instance()->SendSetStateMessage(next, guard.uID, guard.uID, 0);
  };
  if (state == STATE_ReplayDestroy) {
    guard.StateReplayDestroy(message);
  } else if (state == STATE_Gobal && message->messageID == MSG_Attack) {
    guard.StateAttacked(dynamic_cast<AttackMsg*>(message));
  } else if (state == STATE_Idle && enter) {
    guard.StateIdle();
  } else if (state == STATE_Idle && change) {
    go(STATE_Seek);
  } else if (state == STATE_Attack && enter) {
    if constexpr (requires { guard.StateAttack(); }) guard.StateAttack();
  } else if (state == STATE_Seek && (enter || message->messageID == MSG_RESERVED_Update)) {
    guard.StateSeek();
  } else if (state == STATE_Seek && change) {
    go(STATE_Attack);
  } else if (state == STATE_Destroy && enter) {
    guard.StateDestory(message->sender);
  } else if (state == STATE_Upgrade && enter) {
    guard.StateUpgrade();
  } else if (state == STATE_Upgrade && change) {
    go(STATE_Idle);
  } else {
    return false;
  }
  return true;
}
