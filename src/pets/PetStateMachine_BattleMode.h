/*
 * Declares three sibling state machines on QELStateMachine, one for each pet mode, so an owner can
 * hold whichever applies through the base type.
 */
#pragma once

#include "game/QELStateMachine.h"

class PetStateMachine_BattleMode : public QELStateMachine {
 public:
  DESCRIBED(PetStateMachine_BattleMode)
};

class PetStateMachine_BuildMode : public QELStateMachine {
 public:
  DESCRIBED(PetStateMachine_BuildMode)
};

class PetStateMachine_FollowMode : public QELStateMachine {
 public:
  DESCRIBED(PetStateMachine_FollowMode)
};
