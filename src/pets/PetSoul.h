/*
 * Declares two separate item types on Inv::Item, so inventory code can hold either one.
 */
#pragma once

#include "inventory/Item.h"

namespace QelPet {

struct PetCoin : Inv::Item {
  DESCRIBED(PetCoin)
};

struct PetSoul : Inv::Item {
  DESCRIBED(PetSoul)
};

}  // namespace QelPet
