/*
 * Declares the settings panel and its choice as two independent event dispatchers.
 */
#pragma once

#include "ui/NewEventDispatcher.h"

class HoroscopeComposeSelect : public NewEventDispatcher {
 public:
  DESCRIBED(HoroscopeComposeSelect)
};

class HoroscopeComposeSetting : public NewEventDispatcher {
 public:
  /* With int as the fixed underlying type, a value can be made from a number, as in
     SettingType{2}. */
  enum class SettingType : int {};
  DESCRIBED(HoroscopeComposeSetting)
};
