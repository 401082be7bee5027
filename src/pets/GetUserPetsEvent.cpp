/*
 * Defines four events that fetch pet data: one user's pets, pet items, souls and the equip list.
 * Only GetUserPetsEvent takes an argument here, the uid, and it returns UserPets.
 */
#include "pets/GetUserPetsEvent.h"

namespace QelPet {

DESCRIBE(UserPets) { FIELDS(uid, pets); }

DESCRIBE(GetUserPetsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetUserPetsEvent::SetData(const std::string& /*uid*/) { NOT_BUILT(); }

std::shared_ptr<UserPets> GetUserPetsEvent::Data() { NOT_BUILT(); }

DESCRIBE(GetPetItemsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetPetItemsEvent::ServerData> GetPetItemsEvent::Data() { NOT_BUILT(); }

// Three nested types share the name ServerData but list different fields, so qualify the name with
// its event.
DESCRIBE(GetPetItemsEvent::ServerData) { FIELDS(code, pet_list); }

DESCRIBE(GetPetSoulsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetPetSoulsEvent::ServerData> GetPetSoulsEvent::Data() { NOT_BUILT(); }

DESCRIBE(GetPetSoulsEvent::ServerData) { FIELDS(code, item_list); }

DESCRIBE(GetPetsEquipListEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetPetsEquipListEvent::ServerData> GetPetsEquipListEvent::Data() { NOT_BUILT(); }

DESCRIBE(GetPetsEquipListEvent::ServerData) { FIELDS(code, pet_equip_list); }

}  // namespace QelPet
