/*
 * Declares the configuration, data and state events as independent siblings under ZVSnsEvent.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct GetUpwardConfigEvent : ZVSnsEvent {
  DESCRIBED(GetUpwardConfigEvent)
};

struct GetUpwardDataEvent : ZVSnsEvent {
  DESCRIBED(GetUpwardDataEvent)
};

struct GetUpwardStateEvent : ZVSnsEvent {
  DESCRIBED(GetUpwardStateEvent)
};
