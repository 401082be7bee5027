#pragma once

#include "battle/defences/TrapBase.h"
#include "battle/defences/TrapTime.h"

class PowerSpring : public TrapBase {
 public:
  DESCRIBED(PowerSpring)
};

class PowerSpringTime : public TrapTime {
 public:
  DESCRIBED(PowerSpringTime)
};
