/*
 * Packs three requests about guarding pets and turns their replies into typed records. SetData has
 * to fill a request before it is sent, and Data makes sense once the reply has come, since it
 * reads RecvData.
 */
#include "pets/towers_and_posts/ServerDefensePet.h"

#include "net/requests/Reply.h"
#include "pets/collection/PlayerPetData.h"

namespace QelPet {

DESCRIBE(ServerDefensePet, QuvData::BaseServerData) { FIELDS(pet_defense_list); }

// Only res is listed, as the guard list belongs to the base record.
DESCRIBE(ServerClearDefensePetCd, ServerDefensePet) { FIELDS(res); }

DESCRIBE(SendCancelDefensePetEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendCancelDefensePetEvent::SetData(const std::string& pet_id, int build_id) {
  addJsonData("pet_id", pet_id);
  addJsonData("build_id", build_id);
}

std::shared_ptr<ServerDefensePet> SendCancelDefensePetEvent::Data() {
  return recordOf<ServerDefensePet>(RecvData());
}

DESCRIBE(SendClearDefensePetCdEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// No pet is named: the building alone tells whose waiting time is meant.
void SendClearDefensePetCdEvent::SetData(int build_id) { addJsonData("build_id", build_id); }

std::shared_ptr<ServerClearDefensePetCd> SendClearDefensePetCdEvent::Data() {
  return recordOf<ServerClearDefensePetCd>(RecvData());
}

DESCRIBE(SendSetDefensePetEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendSetDefensePetEvent::SetData(const std::string& pet_id, int build_id) {
  addJsonData("pet_id", pet_id);
  addJsonData("build_id", build_id);
}

std::shared_ptr<ServerDefensePet> SendSetDefensePetEvent::Data() {
  return recordOf<ServerDefensePet>(RecvData());
}

}  // namespace QelPet
