/*
 * Builds the requests that give a pet to a hero and that set the list of master pets, and reads
 * both replies into the same kind of record.
 */
#include "pets/requests/EquipHeroPetEvent.h"

#include "net/requests/Reply.h"
#include "pets/collection/PlayerPetData.h"

namespace QelPet {

DESCRIBE(EquipHeroPetEvent::ServerData) { FIELDS(code, pet_equip_list, modifyPet); }

DESCRIBE(EquipHeroPetEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void EquipHeroPetEvent::SetData(const std::string& pet_id, int hero_id) {
  addJsonData("pet_id", pet_id);
  addJsonData("hero_id", hero_id);
}

std::shared_ptr<EquipHeroPetEvent::ServerData> EquipHeroPetEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

DESCRIBE(EquipMasterPetEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void EquipMasterPetEvent::SetData(const std::vector<std::shared_ptr<EquipPet>>& mainLst,
                                  const std::shared_ptr<EquipPet>& mdPet) {
  mModifyPet = mdPet;
  std::vector<std::shared_ptr<EquipPet>> masters;
  for (const std::shared_ptr<EquipPet>& pet : mainLst) {
    // The old entry of the changed pet is left out and mdPet stands in for it, so it cannot appear
    // twice. With masters A and B, and A changed to is_master 0, only B is sent.
    if (pet->pet_id != mdPet->pet_id && pet->is_master > 0) masters.push_back(pet);
  }
  if (mdPet->is_master > 0) masters.push_back(mdPet);
  addJsonData("pet_id_list",
              VqJson::JsonDataReflector::Instance()->getArrayFromGenericObject(masters));
}

std::shared_ptr<EquipHeroPetEvent_ServerData> EquipMasterPetEvent::Data() {
  const auto reply = recordOf<EquipHeroPetEvent_ServerData>(RecvData());
  // Comes from SetData, so it is null if that was not called.
  reply->modifyPet = mModifyPet;
  return reply;
}

}  // namespace QelPet
