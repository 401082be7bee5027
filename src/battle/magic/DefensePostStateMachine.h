/*
 * Declares DefensePostStateMachine as a QELStateMachine with a type description.
 */
#pragma once

#include "game/QELStateMachine.h"

class DefensePostStateMachine : public QELStateMachine {
 public:
  DESCRIBED(DefensePostStateMachine)
};
