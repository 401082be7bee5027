/*
 * Declares the three leaderboard events, none of which derives from another.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct LBGetTopEvent : ZVSnsEvent {
  DESCRIBED(LBGetTopEvent)
};

struct LBGetTopWorldEvent : ZVSnsEvent {
  DESCRIBED(LBGetTopWorldEvent)
};

struct LBTopCaesarEvent : ZVSnsEvent {
  DESCRIBED(LBTopCaesarEvent)
};
