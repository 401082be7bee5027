/*
 * Declares the three union-listing events as independent siblings under ZVSnsEvent.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct GetRandomUnionsEvent : ZVSnsEvent {
  DESCRIBED(GetRandomUnionsEvent)
};

struct GetTopUnionsEvent : ZVSnsEvent {
  DESCRIBED(GetTopUnionsEvent)
};

struct GetUnionsWithNameEvent : ZVSnsEvent {
  DESCRIBED(GetUnionsWithNameEvent)
};
