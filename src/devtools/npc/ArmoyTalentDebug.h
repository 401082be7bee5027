#pragma once

#include "engine/object/Component.h"

class ArmoyTalentDebug : public Component {
 public:
  DESCRIBED(ArmoyTalentDebug)
};
