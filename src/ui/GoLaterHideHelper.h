/*
 * Declares the delayed-hide component in the ZVTools namespace.
 */
#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

class GoLaterHideHelper : public Component {
 public:
  DESCRIBED(GoLaterHideHelper)
};

}  // namespace ZVTools
