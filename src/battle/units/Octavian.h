#pragma once

#include "battle/units/Hero.h"

namespace Pvp {

class Octavian : public Hero {
 public:
  DESCRIBED(Octavian)
};

}  // namespace Pvp
