/*
 * Declares the three invitation events as independent siblings under ZVSnsEvent.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct InvitationInputEvent : ZVSnsEvent {
  DESCRIBED(InvitationInputEvent)
};

struct InvitationRequestEvent : ZVSnsEvent {
  DESCRIBED(InvitationRequestEvent)
};

struct InvitationRewardEvent : ZVSnsEvent {
  DESCRIBED(InvitationRewardEvent)
};
