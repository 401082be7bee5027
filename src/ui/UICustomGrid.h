/*
 * Declares the UICustomGrid component with the enums for its direction and grid type.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class UICustomGrid : public Component {
 public:
  enum class Arrangement : int { Horizontal = 0, Vertical = 1, Center = 2 };
  enum class GridType : int {};
  DESCRIBED(UICustomGrid)
};

}  // namespace QuvUI
