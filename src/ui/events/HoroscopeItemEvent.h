// Events of the blessing and horoscope screens.
#pragma once

#include "ui/events/NewEventDispatcher.h"

// The constants are meant for the inherited type, the key by which NewEventDispatcher finds
// listeners.
struct BlessOnceEvent : NewBaseEvent {
  static constexpr const char* BLESS = "BLESS";
  static constexpr const char* SUMMON = "SUMMON";

  using NewBaseEvent::NewBaseEvent;
  DESCRIBED(BlessOnceEvent)
};

// Listeners are found by the text alone, not by the event's class: CLICK here and in
// HoroscopeSelectEvent are the same key on one dispatcher.
struct HoroscopeItemEvent : NewBaseEvent {
  static constexpr const char* CLICK = "CLICK";
  static constexpr const char* PRESS = "PRESS";
  static constexpr const char* RELEASE = "RELEASE";
  static constexpr const char* SELL = "SELL";
  static constexpr const char* PICK_UP = "PICK_UP";
  static constexpr const char* CLICK_BG = "CLICK_BG";
  static constexpr const char* COMPOSE = "COMPOSE";
  static constexpr const char* VIP_COMPOSE = "VIP_COMPOSE";
  static constexpr const char* CLOSE = "CLOSE";

  using NewBaseEvent::NewBaseEvent;
  DESCRIBED(HoroscopeItemEvent)
};

struct HoroscopeSelectEvent : NewBaseEvent {
  static constexpr const char* CLICK = "CLICK";
  static constexpr const char* SETTING_CLICK = "SETTING_CLICK";
  static constexpr const char* CLOSE_SETTING = "CLOSE_SETTING";

  // Independent of the type: it stays false, even in a CLICK event, until the sender sets it.
  bool isClick = false;

  using NewBaseEvent::NewBaseEvent;
  DESCRIBED(HoroscopeSelectEvent)
};
