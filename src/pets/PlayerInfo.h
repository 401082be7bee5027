/*
 * Declares two independent plain records, one for a player and one for pet purchases.
 */
#pragma once

namespace QelPet {

struct PlayerInfo {
  DESCRIBED(PlayerInfo)
};

struct PlayerPetBuyData {
  DESCRIBED(PlayerPetBuyData)
};

}  // namespace QelPet
