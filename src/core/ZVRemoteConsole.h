/*
 * Declares the remote console as an engine component.
 */
#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

class ZVRemoteConsole : public Component {
 public:
  DESCRIBED(ZVRemoteConsole)
};

}  // namespace ZVTools
