#include "pets/EquipHeroPetEvent.h"

namespace QelPet {

DESCRIBE(EquipHeroPetEvent, ZVSnsEvent) {}

DESCRIBE(EquipHeroPetEvent_ServerData) {}

DESCRIBE(EquipMasterPetEvent, ZVSnsEvent) {}

}  // namespace QelPet
