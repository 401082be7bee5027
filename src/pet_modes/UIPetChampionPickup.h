#pragma once

#include "pet_modes/UIPetPickup.h"

namespace QelPet {

class UIPetChampionPickup : public UIPetPickup {
 public:
  DESCRIBED(UIPetChampionPickup)
};

}  // namespace QelPet
