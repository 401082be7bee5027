/*
 * Declares the blessing events, each with its payload struct nested inside it, so that a payload
 * is always named through its event.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct GetBlessBagEvent : ZVSnsEvent {
  struct BlessBagData {
    DESCRIBED(BlessBagData)
  };
  DESCRIBED(GetBlessBagEvent)
};

struct GetBlessMaxQualityEvent : ZVSnsEvent {
  struct GetMaxQualityData {
    DESCRIBED(GetMaxQualityData)
  };
  DESCRIBED(GetBlessMaxQualityEvent)
};

struct GetBlessingDataEvent : ZVSnsEvent {
  struct BlessingData {
    DESCRIBED(BlessingData)
  };
  DESCRIBED(GetBlessingDataEvent)
};

struct SendBlessBagMoveEvent : ZVSnsEvent {
  /* Lists the same single field as SetMaxQualityData but is a separate type, so neither converts
     to the other. */
  struct MoveData {
    DESCRIBED(MoveData)
  };
  DESCRIBED(SendBlessBagMoveEvent)
};

struct SendBlessMaxQualityEvent : ZVSnsEvent {
  struct SetMaxQualityData {
    DESCRIBED(SetMaxQualityData)
  };
  DESCRIBED(SendBlessMaxQualityEvent)
};
