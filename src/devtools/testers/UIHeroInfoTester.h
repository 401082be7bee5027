#pragma once

#include "engine/object/Component.h"

class UIHeroInfoTester : public Component {
 public:
  DESCRIBED(UIHeroInfoTester)
};
