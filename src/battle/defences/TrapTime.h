#pragma once

#include "battle/defences/TrapBase.h"

class TrapTime : public TrapBase {
 public:
  DESCRIBED(TrapTime)
};

class BombTime : public TrapTime {
 public:
  DESCRIBED(BombTime)
};

class TrapperTime : public TrapTime {
 public:
  DESCRIBED(TrapperTime)
};
