/*
 * Declares the login's combined event as a child of ZVSnsEvent.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct NewLoginCmdCallsEvent : ZVSnsEvent {
  DESCRIBED(NewLoginCmdCallsEvent)
};
