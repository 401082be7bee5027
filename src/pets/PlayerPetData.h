/*
 * Declares the player's pet data and the two records that assign pets to buildings and heroes.
 */
#pragma once

namespace QelPet {

struct DefensePet {
  DESCRIBED(DefensePet)
};

struct EquipPet {
  DESCRIBED(EquipPet)
};

struct PlayerPetData {
  DESCRIBED(PlayerPetData)
};

}  // namespace QelPet
