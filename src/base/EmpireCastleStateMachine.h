/*
 * Declares one state machine class derived from QELStateMachine.
 */
#pragma once

#include "game/QELStateMachine.h"

class EmpireCastleStateMachine : public QELStateMachine {
 public:
  DESCRIBED(EmpireCastleStateMachine)
};
