#pragma once

#include "game/QELStateMachine.h"

class HeroStateMachine : public QELStateMachine {
 public:
  DESCRIBED(HeroStateMachine)
};
