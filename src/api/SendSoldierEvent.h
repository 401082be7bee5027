/*
 * Declares the two soldier events as ZVSnsEvent types without nested records.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct SendSoldierEvent : ZVSnsEvent {
  DESCRIBED(SendSoldierEvent)
};

struct SendSoliderRequestEvent : ZVSnsEvent {
  DESCRIBED(SendSoliderRequestEvent)
};
