#pragma once

#include "battle/defences/Defence.h"

class RotateDefence : public Defence {
 public:
  DESCRIBED(RotateDefence)
};

class BallistaTower : public RotateDefence {
 public:
  DESCRIBED(BallistaTower)
};

class VulcanStatue : public RotateDefence {
 public:
  DESCRIBED(VulcanStatue)
};
