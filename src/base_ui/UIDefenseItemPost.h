/*
 * Declares a component whose class body holds only its DESCRIBED entry.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class UIDefenseItemPost : public Component {
 public:
  DESCRIBED(UIDefenseItemPost)
};

}  // namespace QuvUI
