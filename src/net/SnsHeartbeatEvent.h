/*
 * Defines a heartbeat event type usable wherever a ZVSnsEvent is accepted.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct SnsHeartbeatEvent : ZVSnsEvent {
  DESCRIBED(SnsHeartbeatEvent)
};
