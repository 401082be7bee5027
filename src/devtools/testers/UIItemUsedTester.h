#pragma once

#include "engine/object/Component.h"

class UIItemUsedTester : public Component {
 public:
  DESCRIBED(UIItemUsedTester)
};
