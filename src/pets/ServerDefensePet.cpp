#include "pets/ServerDefensePet.h"

namespace QelPet {

DESCRIBE(SendCancelDefensePetEvent, ZVSnsEvent) {}

DESCRIBE(SendClearDefensePetCdEvent, ZVSnsEvent) {}

DESCRIBE(SendSetDefensePetEvent, ZVSnsEvent) {}

DESCRIBE(ServerDefensePet, QuvData::BaseServerData) {}

DESCRIBE(ServerClearDefensePetCd, ServerDefensePet) {}

}  // namespace QelPet
