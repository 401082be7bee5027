/*
 * Declares a component that adds only its type description.
 */
#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

class BaleFireHelper : public Component {
 public:
  DESCRIBED(BaleFireHelper)
};

}  // namespace ZVTools
