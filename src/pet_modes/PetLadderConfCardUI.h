/*
 * Declares a card that derives from ZVTools::ScrollItem.
 */
#pragma once

#include "ui/ScrollItem.h"

namespace QelPet {

class PetLadderConfCardUI : public ZVTools::ScrollItem {
 public:
  DESCRIBED(PetLadderConfCardUI)
};

}  // namespace QelPet
