/*
 * Declares GetServerTSEvent as an event on top of ZVSnsEvent.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct GetServerTSEvent : ZVSnsEvent {
  DESCRIBED(GetServerTSEvent)
};
