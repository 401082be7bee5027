#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

class ScrollItemTest : public Component {
 public:
  DESCRIBED(ScrollItemTest)
};

}  // namespace ZVTools
