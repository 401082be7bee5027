/*
 * Declares a component and the enum of its tabs.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class UIIntegratedCreator : public Component {
 public:
  // Written-out values keep each number when names are reordered.
  enum class IntegratedTab : int { Info = 0, Train = 1, Magic = 2, PetSkill = 3 };
  DESCRIBED(UIIntegratedCreator)
};

}  // namespace QuvUI
