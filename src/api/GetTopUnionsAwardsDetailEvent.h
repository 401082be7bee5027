/*
 * Declares the single event for the top unions' award details.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct GetTopUnionsAwardsDetailEvent : ZVSnsEvent {
  DESCRIBED(GetTopUnionsAwardsDetailEvent)
};
