#include "pets/GetUserPetsEvent.h"

namespace QelPet {

DESCRIBE(GetPetItemsEvent, ZVSnsEvent) {}

DESCRIBE(GetPetItemsEvent::ServerData) {}

DESCRIBE(GetPetSoulsEvent, ZVSnsEvent) {}

DESCRIBE(GetPetSoulsEvent::ServerData) {}

DESCRIBE(GetPetsEquipListEvent, ZVSnsEvent) {}

DESCRIBE(GetPetsEquipListEvent::ServerData) {}

DESCRIBE(GetUserPetsEvent, ZVSnsEvent) {}

DESCRIBE(UserPets) {}

}  // namespace QelPet
