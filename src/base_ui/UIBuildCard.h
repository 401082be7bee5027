/*
 * Declares a component whose class body holds only its DESCRIBED entry.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class UIBuildCard : public Component {
 public:
  DESCRIBED(UIBuildCard)
};

}  // namespace QuvUI
