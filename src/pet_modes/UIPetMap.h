/*
 * Declares the map component, which also lists pet cards, and the record for a stage's cards.
 */
#pragma once

#include "engine/object/Component.h"
#include "pet_modes/UIPetCard.h"

namespace QelPet {

class UIPetMap : public Component, public IPetCardLister {
 public:
  DESCRIBED(UIPetMap)
};

struct UIStageCardsRef {
  DESCRIBED(UIStageCardsRef)
};

}  // namespace QelPet
