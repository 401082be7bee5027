/*
 * Declares the equipment event and its reply record, which stands at global scope behind an alias.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct SendGetEquipsEvent_EquipsData;

struct SendGetEquipsEvent : ZVSnsEvent {
  using EquipsData = SendGetEquipsEvent_EquipsData;
  DESCRIBED(SendGetEquipsEvent)
};

struct SendGetEquipsEvent_EquipsData {
  DESCRIBED(SendGetEquipsEvent_EquipsData)
};
