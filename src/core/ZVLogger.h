/*
 * Declares the logger as an engine component, described under its own name.
 */
#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

class ZVLogger : public Component {
 public:
  DESCRIBED(ZVLogger)
};

}  // namespace ZVTools
