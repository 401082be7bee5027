/*
 * Gives the reflection layer the names of the message ids, the states and the message fields. The
 * private pool pointer is left out, so whatever works from this description sees a message's
 * content and not its recycling.
 */
#include "game/objects/QELMessage.h"

DESCRIBE_ENUM(QELMessageID) {
  MEMBERS(MSG_RESERVED_Enter, MSG_RESERVED_Exit, MSG_RESERVED_Update, MSG_RESERVED_SetState,
          MSG_ChangeState, MSG_Attack, MSG_BoardcastDestroy, MSG_ShockBack, MSG_ReplayChangedTarget,
          MSG_ReplayDestroy);
}

DESCRIBE_ENUM(QELStateID) {
  MEMBERS(STATE_Gobal, STATE_Idle, STATE_Attack, STATE_Seek, STATE_Destroy, STATE_Build, STATE_Move,
          STATE_Collect, STATE_Produce, STATE_Upgrade, STATE_Skill, STATE_ReplayChangedTarget,
          STATE_ReplayDestroy, STATE_FROZE, STATE_SPRING, STATE_SPRING_Update, STATE_Stun,
          STATE_Stun_Update, STATE_Weak, State_Patrol);
}

DESCRIBE(QELMessage) { FIELDS(messageID, sender, receiver, deliveryTime, isNpc); }
