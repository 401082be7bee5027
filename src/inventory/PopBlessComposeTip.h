/*
 * Declares PopBlessComposeTip as an event dispatcher, which PopBlessTip, a plain Component, is
 * not.
 */
#pragma once

#include "ui/NewEventDispatcher.h"

class PopBlessComposeTip : public NewEventDispatcher {
 public:
  DESCRIBED(PopBlessComposeTip)
};
