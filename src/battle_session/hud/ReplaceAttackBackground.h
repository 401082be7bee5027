#pragma once

#include "engine/object/Component.h"

class ReplaceAttackBackground : public Component {
 public:
  DESCRIBED(ReplaceAttackBackground)
};
