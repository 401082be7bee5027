#include "pets/InvUsePetRaidGiftEvent.h"

namespace QelPet {

DESCRIBE(InvUsePetRaidGiftEvent, ZVSnsEvent) {}

DESCRIBE(ServerPetRaidGiftData, QuvData::BaseServerData) {}

}  // namespace QelPet
