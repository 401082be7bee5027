#pragma once

#include "engine/object/Component.h"

class HeroSlot : public Component {
 public:
  DESCRIBED(HeroSlot)
};
