/*
 * Declares both buttons, each on its own variant of UIDisabled.
 */
#pragma once

#include "ui/UIDisabled.h"

class UIButtonEx : public UIDisabled {
 public:
  DESCRIBED(UIButtonEx)
};

class UIButtonEx2 : public UIDisabled2 {
 public:
  DESCRIBED(UIButtonEx2)
};
