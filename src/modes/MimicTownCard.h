/*
 * Declares the mimic war town card as a Component, separate from the avatar card.
 */
#pragma once

#include "engine/object/Component.h"

namespace MimicWar {

class MimicTownCard : public Component {
 public:
  DESCRIBED(MimicTownCard)
};

}  // namespace MimicWar
