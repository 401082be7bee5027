/*
 * Declares two separate soldier events, with their common result struct nested in the send event.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct EWarRemoveSoldierEvent : ZVSnsEvent {
  DESCRIBED(EWarRemoveSoldierEvent)
};

struct EWarSendSoldierEvent : ZVSnsEvent {
  struct SoldierData {
    DESCRIBED(SoldierData)
  };
  DESCRIBED(EWarSendSoldierEvent)
};
