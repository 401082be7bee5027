// What scene objects say to each other, and the states in which they hear it. Messages go through
// the MessageRouter, which recycles them: nobody keeps one that was delivered.
#pragma once

enum QELMessageID : int {
  MSG_RESERVED_Enter = 0,     // a state is entered
  MSG_RESERVED_Exit = 1,      // a state is left
  MSG_RESERVED_Update = 2,    // one step inside a state
  MSG_RESERVED_SetState = 3,  // go to the state of a SetStateMsg
  MSG_ChangeState = 4,        // go on to the next state, whichever the machine says
  MSG_Attack = 5,             // a hit: AttackMsg
  MSG_BoardcastDestroy = 6,
  MSG_ShockBack = 7,            // ShockBackMsg
  MSG_ReplayChangedTarget = 8,  // from a record; heard in STATE_ReplayChangedTarget only
  MSG_ReplayDestroy = 9         // from a record; heard in STATE_ReplayDestroy only
};

enum QELStateID : int {
  STATE_Gobal = 0,  // hears what the present state does not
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
  QELMessageID messageID = MSG_RESERVED_Enter;
  int sender = 0, receiver = 0;   // unique ids
  std::int64_t deliveryTime = 0;  // the fixed step in which it is due
  bool isNpc = false;             // the receiver is looked up among the villagers

  virtual ~QELMessage() = default;
  virtual void ClearArgs() {}  // before it is used again

 private:
  friend class MessageRouter;
  const Type* pool = nullptr;  // of the router that it goes back to: its own class
  DESCRIBED(QELMessage)
};
