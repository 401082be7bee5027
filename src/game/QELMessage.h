/*
 * Numbers the messages and states of game objects, and gives messages a common polymorphic base.
 */
#pragma once

/* Unscoped and counted from 0 like the states below, so as plain ints the two mix: MSG_Attack and
   STATE_Build are both 5. */
enum QELMessageID : int {
  MSG_RESERVED_Enter = 0,
  MSG_RESERVED_Exit = 1,
  MSG_RESERVED_Update = 2,
  MSG_RESERVED_SetState = 3,
  MSG_ChangeState = 4,
  MSG_Attack = 5,
  MSG_BoardcastDestroy = 6,
  MSG_ShockBack = 7,
  MSG_ReplayChangedTarget = 8,
  MSG_ReplayDestroy = 9
};

enum QELStateID : int {
  STATE_Gobal = 0,
  STATE_Idle = 1,
  STATE_Attack = 2,
  STATE_Seek = 3,
  STATE_Destroy = 4,
  STATE_Build = 5,
  STATE_Move = 6,
  STATE_Collect = 7,
  STATE_Produce = 8,
  STATE_Upgrade = 9,
  STATE_Skill = 10,
  STATE_ReplayChangedTarget = 11,
  STATE_ReplayDestroy = 12,
  STATE_FROZE = 13,
  STATE_SPRING = 14,
  STATE_SPRING_Update = 15,
  STATE_Stun = 16,
  STATE_Stun_Update = 17,
  STATE_Weak = 18,
  State_Patrol = 19
};

struct QELMessage {
  /* Virtual, so deleting a derived message through a QELMessage pointer runs the derived
     destructor too. */
  virtual ~QELMessage() = default;
  DESCRIBED(QELMessage)
};
