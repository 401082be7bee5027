#pragma once

#include "engine/object/Component.h"

class UIFortuneTest : public Component {
 public:
  DESCRIBED(UIFortuneTest)
};
