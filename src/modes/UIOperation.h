/*
 * Declares the Pvp operation panel as an engine Component.
 */
#pragma once

#include "engine/object/Component.h"

namespace Pvp {

class UIOperation : public Component {
 public:
  DESCRIBED(UIOperation)
};

}  // namespace Pvp
