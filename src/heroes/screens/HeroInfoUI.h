#pragma once

#include "engine/object/Component.h"

class HeroInfoUI : public Component {
 public:
  DESCRIBED(HeroInfoUI)
};
