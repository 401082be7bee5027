#pragma once

#include "game/QELStateMachine.h"

class ArmyStateMachine_BuildMode : public QELStateMachine {
 public:
  DESCRIBED(ArmyStateMachine_BuildMode)
};
