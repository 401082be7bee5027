/*
 * Declares the mimic war avatar card as a Component with a nested int-based enum for its actions.
 */
#pragma once

#include "engine/object/Component.h"

namespace MimicWar {

class MimicAvatarCard : public Component {
 public:
  enum class ActionSk : int {};
  DESCRIBED(MimicAvatarCard)
};

}  // namespace MimicWar
