/*
 * Declares the message events, with the shared record payload nested in the guild one.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct GetGuildMsgRecordEvent : ZVSnsEvent {
  /* World and invite records use this type too, so GetGuildMsgRecordEvent has to be complete
     before code can name it for them. */
  struct NewMsgRecordData {
    DESCRIBED(NewMsgRecordData)
  };
  DESCRIBED(GetGuildMsgRecordEvent)
};

struct GetInviteMsgRecordEvent : ZVSnsEvent {
  DESCRIBED(GetInviteMsgRecordEvent)
};

struct GetWorldMsgRecordEvent : ZVSnsEvent {
  DESCRIBED(GetWorldMsgRecordEvent)
};

struct SendGuildMsgEvent : ZVSnsEvent {
  DESCRIBED(SendGuildMsgEvent)
};
