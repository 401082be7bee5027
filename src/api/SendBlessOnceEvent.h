/*
 * Declares the events for blessing, selling and moving to the bag. Most reply records are nested
 * in their event; the sale record is the exception, standing at global scope with an alias in
 * SendSellOnceEvent.
 */
#pragma once

#include "net/ZVSnsEvent.h"

/* The alias in SendSellOnceEvent may name an incomplete type, so this declaration is enough until
   the definition further down. */
struct SendSellOnceEvent_BlessSellOnceData;

struct SendBlessOnceEvent : ZVSnsEvent {
  struct BlessData {
    DESCRIBED(BlessData)
  };
  DESCRIBED(SendBlessOnceEvent)
};

struct SendBlessSummonEvent : ZVSnsEvent {
  struct BlessSummonData {
    DESCRIBED(BlessSummonData)
  };
  DESCRIBED(SendBlessSummonEvent)
};

struct SendBlessVipEvent : ZVSnsEvent {
  DESCRIBED(SendBlessVipEvent)
};

struct SendSellLowsEvent : ZVSnsEvent {
  DESCRIBED(SendSellLowsEvent)
};

struct SendSellOnceEvent : ZVSnsEvent {
  using BlessSellOnceData = SendSellOnceEvent_BlessSellOnceData;
  DESCRIBED(SendSellOnceEvent)
};

struct SendSellOnceEvent_BlessSellOnceData {
  DESCRIBED(SendSellOnceEvent_BlessSellOnceData)
};

struct SendToBagHighsEvent : ZVSnsEvent {
  DESCRIBED(SendToBagHighsEvent)
};

struct SendToBagOnceEvent : ZVSnsEvent {
  struct ToBagOnceData {
    DESCRIBED(ToBagOnceData)
  };
  DESCRIBED(SendToBagOnceEvent)
};
