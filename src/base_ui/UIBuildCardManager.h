/*
 * Declares a component whose class body holds only its DESCRIBED entry.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class UIBuildCardManager : public Component {
 public:
  DESCRIBED(UIBuildCardManager)
};

}  // namespace QuvUI
