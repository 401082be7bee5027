#pragma once

#include "game/QELStateMachine.h"

class NPCStateMachine : public QELStateMachine {
 public:
  DESCRIBED(NPCStateMachine)
};
