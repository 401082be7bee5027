#pragma once

#include "game/QELStateMachine.h"

class ArmyStateMachine_BattleMode : public QELStateMachine {
 public:
  DESCRIBED(ArmyStateMachine_BattleMode)
};
