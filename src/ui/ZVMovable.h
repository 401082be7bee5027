/*
 * Declares the drag stages and two components, where ZVMovable inherits from ZVDropContainer.
 */
#pragma once

#include "engine/object/Component.h"

// The numbers follow the order in the enum's description, so keep both in step.
enum class DragSK : int { None = 0, Drag = 1, Drop = 2, Released = 3 };

namespace QuvUI {

class ZVDropContainer : public Component {
 public:
  DESCRIBED(ZVDropContainer)
};

class ZVMovable : public ZVDropContainer {
 public:
  DESCRIBED(ZVMovable)
};

}  // namespace QuvUI
