/*
 * Declares ScrollItem as a component within the ZVTools namespace.
 */
#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

class ScrollItem : public Component {
 public:
  DESCRIBED(ScrollItem)
};

}  // namespace ZVTools
