/*
 * Declares DynamicTextureHelper as a Component, which the .cpp describes with its parts.
 */
#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

class DynamicTextureHelper : public Component {
 public:
  DESCRIBED(DynamicTextureHelper)
};

}  // namespace ZVTools
