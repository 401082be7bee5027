/*
 * Defines an event type that can be passed wherever a ZVSnsEvent is accepted.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct SendQuitAllEvents : ZVSnsEvent {
  DESCRIBED(SendQuitAllEvents)
};
