/*
 * Declares TrainingBar, a QELObjectUI with a DESCRIBED entry of its own.
 */
#pragma once

#include "game/QELObjectUI.h"

class TrainingBar : public QELObjectUI {
 public:
  DESCRIBED(TrainingBar)
};
