/*
 * Declares a component that adds only its type description.
 */
#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

class FixedBuildingHelper : public Component {
 public:
  DESCRIBED(FixedBuildingHelper)
};

}  // namespace ZVTools
