// Limits for trying things out.
#pragma once

#include "engine/object/Component.h"

class TestData : public Component {
 public:
  static constexpr int MAX_SEND = 2;
  DESCRIBED(TestData)
};
