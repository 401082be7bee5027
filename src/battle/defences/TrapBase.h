#pragma once

#include "battle/defences/Defence.h"

class TrapBase : public Defence {
 public:
  DESCRIBED(TrapBase)
};

class Bomb : public TrapBase {
 public:
  DESCRIBED(Bomb)
};

class Trapper : public TrapBase {
 public:
  DESCRIBED(Trapper)
};
