/*
 * Declares the base component for line-ups, which also lists pet cards.
 */
#pragma once

#include "engine/object/Component.h"
#include "pet_modes/UIPetCard.h"

namespace QelPet {

class UIPetPickupView : public Component, public IPetCardLister {
 public:
  DESCRIBED(UIPetPickupView)
};

}  // namespace QelPet
