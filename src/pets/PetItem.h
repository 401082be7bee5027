/*
 * Declares the inventory-side pet and its magic entry, with the line-up position enum aliased into
 * PetItem.
 */
#pragma once

#include "inventory/Item.h"

namespace QelPet {

enum class PetItem_EmbattleMode : int;

// Candidacy numbers are the slot plus 3: slot 1 gives 4 and slot 9 gives 12.
enum class PetItem_EmbattleMode : int {
  None = 0,
  Main = 1,
  Sub1 = 2,
  Sub2 = 3,
  Candidacy1 = 4,
  Candidacy9 = 12
};

struct PetItem : Inv::Item {
  using EmbattleMode = PetItem_EmbattleMode;
  enum class EvolutionSk : int {};
  DESCRIBED(PetItem)
};

struct PetMagic {
  DESCRIBED(PetMagic)
};

}  // namespace QelPet
