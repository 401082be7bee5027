/*
 * Declares HoroscopeSelect as an event dispatcher with the parts listed in HoroscopeSelect.cpp.
 */
#pragma once

#include "ui/NewEventDispatcher.h"

class HoroscopeSelect : public NewEventDispatcher {
 public:
  DESCRIBED(HoroscopeSelect)
};
