#pragma once

#include "engine/object/Component.h"

class DebugMode : public Component {
 public:
  DESCRIBED(DebugMode)
};
