/*
 * Derives a state machine from QELStateMachine and adds its description.
 */
#pragma once

#include "game/QELStateMachine.h"

class RallyPointStateMachine : public QELStateMachine {
 public:
  DESCRIBED(RallyPointStateMachine)
};
