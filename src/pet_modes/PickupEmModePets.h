/*
 * Declares the record described in PickupEmModePets.cpp; it has no base.
 */
#pragma once

namespace QelPet {

struct PickupEmModePets {
  DESCRIBED(PickupEmModePets)
};

}  // namespace QelPet
