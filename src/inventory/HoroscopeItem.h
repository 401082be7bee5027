/*
 * Declares HoroscopeItem as an event dispatcher; its parts and handlers are listed in
 * HoroscopeItem.cpp.
 */
#pragma once

#include "ui/NewEventDispatcher.h"

class HoroscopeItem : public NewEventDispatcher {
 public:
  DESCRIBED(HoroscopeItem)
};
