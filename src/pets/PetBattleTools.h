/*
 * Makes PetBattleTools an engine Component, with QELObject left out.
 */
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class PetBattleTools : public Component {
 public:
  DESCRIBED(PetBattleTools)
};

}  // namespace QelPet
