/*
 * Declares PlayerPetPvpData as a plain struct that carries its own description.
 */
#pragma once

namespace QelPet {

struct PlayerPetPvpData {
  DESCRIBED(PlayerPetPvpData)
};

}  // namespace QelPet
