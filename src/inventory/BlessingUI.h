/*
 * Declares a NewBaseUI subclass that the .cpp describes.
 */
#pragma once

#include "ui/NewBaseUI.h"

class BlessingUI : public NewBaseUI {
 public:
  DESCRIBED(BlessingUI)
};
