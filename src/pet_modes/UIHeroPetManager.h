/*
 * Declares the hero pet page as both a Component and an IPetCardLister.
 */
#pragma once

#include "engine/object/Component.h"
#include "pet_modes/UIPetCard.h"

namespace QelPet {

class UIHeroPetManager : public Component, public IPetCardLister {
 public:
  DESCRIBED(UIHeroPetManager)
};

}  // namespace QelPet
