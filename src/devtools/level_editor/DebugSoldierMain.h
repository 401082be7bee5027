#pragma once

#include "engine/object/Component.h"

class DebugSoldierCard : public Component {
 public:
  DESCRIBED(DebugSoldierCard)
};

class DebugSoldierMain : public Component {
 public:
  DESCRIBED(DebugSoldierMain)
};
