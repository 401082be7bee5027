#pragma once

#include "pet_modes/UIPetPickup.h"

namespace QelPet {

class UIPetPvpPickup : public UIPetPickup {
 public:
  DESCRIBED(UIPetPvpPickup)
};

}  // namespace QelPet
