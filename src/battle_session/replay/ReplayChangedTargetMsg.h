// What the player of a replay tells the objects on the battlefield.
#pragma once

#include "game/objects/QELMessage.h"

struct ReplayChangedTargetMsg : QELMessage {
  int targetUid = 0;
  float x = 0, z = 0;  // where the unit stood when it searched

  ReplayChangedTargetMsg() { messageID = MSG_ReplayChangedTarget; }
  DESCRIBED(ReplayChangedTargetMsg)
};

struct ReplayDestroyMsg : QELMessage {
  ReplayDestroyMsg() { messageID = MSG_ReplayDestroy; }
  DESCRIBED(ReplayDestroyMsg)
};
