#include "battle/defences/DefenceStateMachine.h"

#include "battle/defences/Defence.h"
#include "battle/units/AttackMsg.h"
#include "engine/object/Node.h"
#include "game/MessageRouter.h"

DESCRIBE(DefenceStateMachine, QELStateMachine) {}

void DefenceStateMachine::onWake() { mDefence = get<Defence>(); }

bool DefenceStateMachine::Process(QELStateID state, QELMessage* message) {
  Defence& tower = *mDefence;
  const bool enter = message->messageID == MSG_RESERVED_Enter;
  const bool change = message->messageID == MSG_ChangeState;
  const auto go = [&](QELStateID next) {
    MessageRouter::instance()->SendSetStateMessage(next, tower.uID, tower.uID, 0);
  };
  if (state == STATE_ReplayChangedTarget) {
    tower.StateReplayTarget(message);
  } else if (state == STATE_ReplayDestroy) {
    tower.StateReplayDestroy(message);
  } else if (state == STATE_Gobal && message->messageID == MSG_Attack) {
    tower.StateAttacked(dynamic_cast<AttackMsg*>(message));
  } else if (state == STATE_Idle && enter) {
    tower.StateIdle();
  } else if (state == STATE_Idle && change) {
    go(STATE_Seek);
  } else if (state == STATE_Attack && enter) {
    tower.StateAttack();
  } else if (state == STATE_Seek && (enter || message->messageID == MSG_RESERVED_Update)) {
    tower.StateSeek();
  } else if (state == STATE_Seek && change) {
    go(STATE_Attack);
  } else if (state == STATE_Destroy && enter) {
    tower.StateDestory(message->sender);
  } else if (state == STATE_Upgrade && enter) {
    tower.StateUpgrade();
  } else if (state == STATE_Upgrade && change) {
    go(STATE_Idle);
  } else {
    return false;
  }
  return true;
}
