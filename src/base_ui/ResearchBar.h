/*
 * Declares ResearchBar on top of QELObjectUI instead of Component directly.
 */
#pragma once

#include "game/QELObjectUI.h"

class ResearchBar : public QELObjectUI {
 public:
  DESCRIBED(ResearchBar)
};
