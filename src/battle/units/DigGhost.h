#pragma once

#include "battle/units/Army.h"

namespace Pvp {

class DigGhost : public Army {
 public:
  DESCRIBED(DigGhost)
};

}  // namespace Pvp
