#pragma once

#include "engine/object/Component.h"

namespace ZVTest {

class ZVBezierTest : public Component {
 public:
  DESCRIBED(ZVBezierTest)
};

}  // namespace ZVTest
