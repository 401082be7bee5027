#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

class SimulatorManager : public Component {
 public:
  DESCRIBED(SimulatorManager)
};

}  // namespace ZVTools
