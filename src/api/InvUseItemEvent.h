/*
 * Declares the gift and item-use events and the enum that says what an item is used on.
 */
#pragma once

#include "net/ZVSnsEvent.h"

/* The fixed underlying type makes the enum complete already here; the definition below must repeat
   int or it will not compile. */
enum class InvUseItemEvent_ToWhat : int;

enum class InvUseItemEvent_ToWhat : int {
  None = 0,
  Hero = 1,
  Building = 2,
  Gift = 3,
  /* Value 4 is skipped, so the number is written out. Without it Lottery would follow Gift as 4
     and shift the two after it. */
  Lottery = 5,
  Energy = 6,
  ResExchange = 7
};

struct InvUseGiftEvent : ZVSnsEvent {
  /* Stops at Gift and is a type of its own, separate from InvUseItemEvent_ToWhat even where names
     and values agree. */
  enum class ToWhat : int { None = 0, Hero = 1, Building = 2, Gift = 3 };
  DESCRIBED(InvUseGiftEvent)
};

struct InvUseItemEvent : ZVSnsEvent {
  using ToWhat = InvUseItemEvent_ToWhat;
  struct HeroEffect {
    DESCRIBED(HeroEffect)
  };
  struct ResultData {
    DESCRIBED(ResultData)
  };
  DESCRIBED(InvUseItemEvent)
};
