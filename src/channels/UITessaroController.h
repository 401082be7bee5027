/*
 * Declares the controller of the video buttons as a component.
 */
#pragma once

#include "engine/object/Component.h"

namespace Tessaro {

class UITessaroController : public Component {
 public:
  DESCRIBED(UITessaroController)
};

}  // namespace Tessaro
