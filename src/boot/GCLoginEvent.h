/*
 * Declares three events derived from ZVSnsEvent; RetData is nested in GCLoginAdvEvent.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct CreateNewGameEvent : ZVSnsEvent {
  DESCRIBED(CreateNewGameEvent)
};

struct GCLoginAdvEvent : ZVSnsEvent {
  struct RetData {
    DESCRIBED(RetData)
  };
  DESCRIBED(GCLoginAdvEvent)
};

struct GCLoginEvent : ZVSnsEvent {
  DESCRIBED(GCLoginEvent)
};
