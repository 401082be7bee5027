#pragma once

#include "battle/units/Hero.h"

namespace Pvp {

class Perseus : public Hero {
 public:
  DESCRIBED(Perseus)
};

}  // namespace Pvp
