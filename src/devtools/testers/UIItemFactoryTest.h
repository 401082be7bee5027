#pragma once

#include "engine/object/Component.h"

class UIItemFactoryTest : public Component {
 public:
  DESCRIBED(UIItemFactoryTest)
};
