/*
 * Declares UpgradeBar, a QELObjectUI with a DESCRIBED entry of its own.
 */
#pragma once

#include "game/QELObjectUI.h"

class UpgradeBar : public QELObjectUI {
 public:
  DESCRIBED(UpgradeBar)
};
