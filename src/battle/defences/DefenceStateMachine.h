#pragma once

#include "game/QELStateMachine.h"

class DefenceStateMachine : public QELStateMachine {
 public:
  DESCRIBED(DefenceStateMachine)
};
