/*
 * Declares three event types on top of NewBaseEvent, so each can travel through the dispatcher as
 * a shared pointer to the base.
 */
#pragma once

#include "ui/NewEventDispatcher.h"

struct BlessOnceEvent : NewBaseEvent {
  DESCRIBED(BlessOnceEvent)
};

struct HoroscopeItemEvent : NewBaseEvent {
  DESCRIBED(HoroscopeItemEvent)
};

struct HoroscopeSelectEvent : NewBaseEvent {
  DESCRIBED(HoroscopeSelectEvent)
};
