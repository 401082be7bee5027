/*
 * Declares the hero dungeon card as a Component with a nested enum for its state.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class HeroDungeonCard : public Component {
 public:
  // The fixed int type makes every int a valid HeroSK value, so a switch over it needs a default
  // branch.
  enum class HeroSK : int {};
  DESCRIBED(HeroDungeonCard)
};

}  // namespace QuvUI
