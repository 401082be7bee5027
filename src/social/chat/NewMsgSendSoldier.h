/*
 * Declares the red packet and soldier rows on top of NewMsgBase.
 */
#pragma once

#include "social/chat/NewMsgBase.h"

class NewMsgSendRedPacket : public NewMsgBase {
 public:
  DESCRIBED(NewMsgSendRedPacket)
};

class NewMsgSendSoldier : public NewMsgBase {
 public:
  DESCRIBED(NewMsgSendSoldier)
};
