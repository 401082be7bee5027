/*
 * Registers the player info and pet purchase records, neither with described fields.
 */
#include "pets/PlayerInfo.h"

namespace QelPet {

DESCRIBE(PlayerInfo) {}

DESCRIBE(PlayerPetBuyData) {}

}  // namespace QelPet
