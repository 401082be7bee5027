/*
 * Declares UIGridHelper inside QuvUI and UICenterGrid outside it, both directly as components.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class UIGridHelper : public Component {
 public:
  DESCRIBED(UIGridHelper)
};

}  // namespace QuvUI

class UICenterGrid : public Component {
 public:
  // Center is a third choice beside the two directions, not a flag to combine with them.
  enum class Arrangement : int { Horizontal = 0, Vertical = 1, Center = 2 };
  DESCRIBED(UICenterGrid)
};
