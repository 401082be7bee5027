/*
 * Derives the raid pickup screen from UIPetPickup, adding its description entry.
 */
#pragma once

#include "pet_modes/UIPetPickup.h"

namespace QelPet {

class UIPetRaidPickup : public UIPetPickup {
 public:
  DESCRIBED(UIPetRaidPickup)
};

}  // namespace QelPet
