/*
 * Turns the messages of a dungeon castle into calls of its state methods.
 */
#pragma once

#include "game/QELStateMachine.h"

class DungeonStateMachine : public QELStateMachine {
 public:
  DESCRIBED(DungeonStateMachine)
};
