/*
 * Declares CallBar on QELObjectUI, with its description in the source file.
 */
#pragma once

#include "game/QELObjectUI.h"

class CallBar : public QELObjectUI {
 public:
  DESCRIBED(CallBar)
};
