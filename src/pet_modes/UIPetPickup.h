#pragma once

#include "pet_modes/UIPetPickupView.h"

namespace QelPet {

class UIPetPickup : public UIPetPickupView {
 public:
  DESCRIBED(UIPetPickup)
};

}  // namespace QelPet
