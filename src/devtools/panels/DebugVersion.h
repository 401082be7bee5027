#pragma once

#include "engine/object/Component.h"

class DebugVersion : public Component {
 public:
  DESCRIBED(DebugVersion)
};
