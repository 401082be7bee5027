/*
 * Declares the ToggleGameobjects component in the QuvUI namespace.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class ToggleGameobjects : public Component {
 public:
  DESCRIBED(ToggleGameobjects)
};

}  // namespace QuvUI
