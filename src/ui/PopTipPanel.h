/*
 * Declares PopTipPanel on top of NewBaseUI, adding only its own description.
 */
#pragma once

#include "ui/NewBaseUI.h"

class PopTipPanel : public NewBaseUI {
 public:
  DESCRIBED(PopTipPanel)
};
