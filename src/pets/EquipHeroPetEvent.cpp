/*
 * Defines two events that put pets on: one takes a hero id and a pet id, the other a list of
 * EquipPet entries plus a single one. Both return the same ServerData type.
 */
#include "pets/EquipHeroPetEvent.h"

namespace QelPet {

// Shared by both events, so changing these fields affects each.
DESCRIBE(EquipHeroPetEvent::ServerData) { FIELDS(code, pet_equip_list, modifyPet); }

DESCRIBE(EquipHeroPetEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void EquipHeroPetEvent::SetData(const std::string& /*pet_id*/, int /*hero_id*/) { NOT_BUILT(); }

std::shared_ptr<EquipHeroPetEvent::ServerData> EquipHeroPetEvent::Data() { NOT_BUILT(); }

DESCRIBE(EquipMasterPetEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void EquipMasterPetEvent::SetData(const std::vector<std::shared_ptr<EquipPet>>& /*mainLst*/,
                                  const std::shared_ptr<EquipPet>& /*mdPet*/) {
  NOT_BUILT();
}

std::shared_ptr<EquipHeroPetEvent_ServerData> EquipMasterPetEvent::Data() { NOT_BUILT(); }

}  // namespace QelPet
