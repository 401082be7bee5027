/*
 * Declares four server events on top of ZVSnsEvent, for composing, equipping, unequipping and VIP
 * composing, each nesting the data record that belongs to it.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct SendBlessComposeEvent : ZVSnsEvent {
  struct ComposeData {
    DESCRIBED(ComposeData)
  };
  DESCRIBED(SendBlessComposeEvent)
};

struct SendBlessEquipEvent : ZVSnsEvent {
  struct EquipData {
    DESCRIBED(EquipData)
  };
  DESCRIBED(SendBlessEquipEvent)
};

struct SendBlessUnEquipEvent : ZVSnsEvent {
  struct UnEquipData {
    DESCRIBED(UnEquipData)
  };
  DESCRIBED(SendBlessUnEquipEvent)
};

struct SendBlessVipComposeEvent : ZVSnsEvent {
  struct VipComposeData {
    DESCRIBED(VipComposeData)
  };
  DESCRIBED(SendBlessVipComposeEvent)
};
