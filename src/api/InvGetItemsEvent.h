/*
 * Declares the basic inventory events as siblings under ZVSnsEvent.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct InvClearItemsEvent : ZVSnsEvent {
  DESCRIBED(InvClearItemsEvent)
};

struct InvDropItemsEvent : ZVSnsEvent {
  DESCRIBED(InvDropItemsEvent)
};

struct InvGetItemsEvent : ZVSnsEvent {
  DESCRIBED(InvGetItemsEvent)
};

struct InvMoveEquipItemEvent : ZVSnsEvent {
  DESCRIBED(InvMoveEquipItemEvent)
};

struct InvMoveItemsEvent : ZVSnsEvent {
  DESCRIBED(InvMoveItemsEvent)
};

struct InvSmashItemEvent : ZVSnsEvent {
  /* A scoped enum: it does not convert to int by itself, nor to the ToWhat enums of the item-use
     and gift events. */
  enum class ToWhat : int { None = 0, Hero = 1, Building = 2, Gift = 3 };
  DESCRIBED(InvSmashItemEvent)
};
