#pragma once

#include "battle/units/Army.h"

class AirForce : public Army {
 public:
  DESCRIBED(AirForce)
};

class Dragon : public AirForce {
 public:
  DESCRIBED(Dragon)
};

class Griffin : public AirForce {
 public:
  DESCRIBED(Griffin)
};
