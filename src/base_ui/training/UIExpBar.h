/*
 * Declares a described QELObjectUI type that adds no fields of its own.
 */
#pragma once

#include "game/QELObjectUI.h"

class UIExpBar : public QELObjectUI {
 public:
  DESCRIBED(UIExpBar)
};
