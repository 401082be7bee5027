/*
 * Declares BuildOrNot, a QELObjectUI that has its own type description.
 */
#pragma once

#include "game/QELObjectUI.h"

class BuildOrNot : public QELObjectUI {
 public:
  DESCRIBED(BuildOrNot)
};
