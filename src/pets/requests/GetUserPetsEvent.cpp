/*
 * Asks for the pets of a user and for the lists of pets, souls and equipped pets, and turns each
 * reply into a typed record that is there to read once the reply has come.
 */
#include "pets/requests/GetUserPetsEvent.h"

#include "net/requests/Reply.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetSoul.h"
#include "pets/collection/PlayerPetData.h"
#include "pets/fighting/PetData.h"

namespace QelPet {

DESCRIBE(UserPets) { FIELDS(uid, pets); }

DESCRIBE(GetUserPetsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The uid has to be added before the request is queued. The other three requests here take no
// parameters of their own.
void GetUserPetsEvent::SetData(const std::string& uid) { addJsonData("uid", uid); }

std::shared_ptr<UserPets> GetUserPetsEvent::Data() { return recordOf<UserPets>(RecvData()); }

DESCRIBE(GetPetItemsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetPetItemsEvent::ServerData> GetPetItemsEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

// The list has another name in each reply, such as pet_list here and item_list for souls, so each
// event has its own ServerData.
DESCRIBE(GetPetItemsEvent::ServerData) { FIELDS(code, pet_list); }

DESCRIBE(GetPetSoulsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetPetSoulsEvent::ServerData> GetPetSoulsEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

DESCRIBE(GetPetSoulsEvent::ServerData) { FIELDS(code, item_list); }

DESCRIBE(GetPetsEquipListEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetPetsEquipListEvent::ServerData> GetPetsEquipListEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

DESCRIBE(GetPetsEquipListEvent::ServerData) { FIELDS(code, pet_equip_list); }

}  // namespace QelPet
