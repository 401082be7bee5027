/*
 * Declares the battle's combined event and a variant derived from it.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct NewBattleCmdCallsEvent : ZVSnsEvent {
  DESCRIBED(NewBattleCmdCallsEvent)
};

struct NewEWarBattleCmdCallsEvent : NewBattleCmdCallsEvent {
  DESCRIBED(NewEWarBattleCmdCallsEvent)
};
