/*
 * Declares EmpireBadge on top of QELObjectUI; its members come in through DESCRIBED.
 */
#pragma once

#include "game/QELObjectUI.h"

class EmpireBadge : public QELObjectUI {
 public:
  DESCRIBED(EmpireBadge)
};
