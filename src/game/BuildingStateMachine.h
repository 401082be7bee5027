/*
 * Declares BuildingStateMachine and ResourceStateMachine, siblings that share only
 * QELStateMachine.
 */
#pragma once

#include "game/QELStateMachine.h"

class BuildingStateMachine : public QELStateMachine {
 public:
  DESCRIBED(BuildingStateMachine)
};

class ResourceStateMachine : public QELStateMachine {
 public:
  DESCRIBED(ResourceStateMachine)
};
