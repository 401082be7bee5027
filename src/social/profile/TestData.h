#pragma once

#include "engine/object/Component.h"

class TestData : public Component {
 public:
  DESCRIBED(TestData)
};
