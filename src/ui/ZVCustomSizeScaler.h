/*
 * Declares ZVCustomSizeScaler in ZVTools, with its scoped mode enum nested inside.
 */
#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

class ZVCustomSizeScaler : public Component {
 public:
  enum class ScaleMode : int {};
  DESCRIBED(ZVCustomSizeScaler)
};

}  // namespace ZVTools
