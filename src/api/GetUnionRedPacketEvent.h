/*
 * Declares the two red-packet events and three payload types, which sit at file level and are also
 * reachable through aliases in GetUnionRedPacketEvent.
 */
#pragma once

#include "net/ZVSnsEvent.h"

/* These declarations must come before the event, whose aliases refer to them. Each alias and its
   underscore name are one type, so GetUnionRedPacketEvent::RecvPeopleData is
   GetUnionRedPacketEvent_RecvPeopleData. */
struct GetUnionRedPacketEvent_RecvPeopleData;
struct GetUnionRedPacketEvent_RedPacketServerData;
struct GetUnionRedPacketEvent_UnionRedPacketRecvData;

struct GetUnionRedPacketEvent : ZVSnsEvent {
  using RecvPeopleData = GetUnionRedPacketEvent_RecvPeopleData;
  using RedPacketServerData = GetUnionRedPacketEvent_RedPacketServerData;
  using UnionRedPacketRecvData = GetUnionRedPacketEvent_UnionRedPacketRecvData;
  DESCRIBED(GetUnionRedPacketEvent)
};

struct GetUnionRedPacketEvent_RecvPeopleData {
  DESCRIBED(GetUnionRedPacketEvent_RecvPeopleData)
};

struct GetUnionRedPacketEvent_RedPacketServerData {
  DESCRIBED(GetUnionRedPacketEvent_RedPacketServerData)
};

struct GetUnionRedPacketEvent_UnionRedPacketRecvData {
  DESCRIBED(GetUnionRedPacketEvent_UnionRedPacketRecvData)
};

struct GetUnionRedPacketStateEvent : ZVSnsEvent {
  DESCRIBED(GetUnionRedPacketStateEvent)
};
