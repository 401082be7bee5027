#include "pets/PetRaidBattleBaseEvent.h"

namespace QelPet {

DESCRIBE(PetRaidBattleBaseEvent, ZVSnsEvent) {}

DESCRIBE(GetPetRaidBattleStatusEvent, PetRaidBattleBaseEvent) {}

DESCRIBE(SendPetRaidBattleCmdCallsEvent, PetRaidBattleBaseEvent) {}

DESCRIBE(SendPetRaidBattleEndEvent, PetRaidBattleBaseEvent) {}

DESCRIBE(SendPetRaidBattleEnterEvent, PetRaidBattleBaseEvent) {}

DESCRIBE(SendPetRaidBattleReadyEvent, PetRaidBattleBaseEvent) {}

}  // namespace QelPet
