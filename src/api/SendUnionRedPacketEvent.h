/*
 * Declares the red packet events and their records. The records for sending stand at global scope
 * with aliases in SendUnionRedPacketEvent, whereas the reply record is nested. The personal event
 * has no records of its own.
 */
#pragma once

#include "net/ZVSnsEvent.h"

/* The aliases in SendUnionRedPacketEvent need these names before the definitions at the end. */
struct SendUnionRedPacketEvent_RedPacketSendData;
struct SendUnionRedPacketEvent_SPeopleData;
struct SendUnionRedPacketEvent_SRedPacketData;

struct SendPersonalRedPacketEvent : ZVSnsEvent {
  DESCRIBED(SendPersonalRedPacketEvent)
};

struct SendUnionRedPacketEvent : ZVSnsEvent {
  struct RedPacketRecvData {
    DESCRIBED(RedPacketRecvData)
  };
  using RedPacketSendData = SendUnionRedPacketEvent_RedPacketSendData;
  using SPeopleData = SendUnionRedPacketEvent_SPeopleData;
  using SRedPacketData = SendUnionRedPacketEvent_SRedPacketData;
  DESCRIBED(SendUnionRedPacketEvent)
};

struct SendUnionRedPacketEvent_RedPacketSendData {
  DESCRIBED(SendUnionRedPacketEvent_RedPacketSendData)
};

struct SendUnionRedPacketEvent_SPeopleData {
  DESCRIBED(SendUnionRedPacketEvent_SPeopleData)
};

struct SendUnionRedPacketEvent_SRedPacketData {
  DESCRIBED(SendUnionRedPacketEvent_SRedPacketData)
};
