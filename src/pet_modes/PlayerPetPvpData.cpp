/*
 * Describes PlayerPetPvpData by five named fields: info, three lists of pets and the isSelected
 * mark.
 */
#include "pet_modes/PlayerPetPvpData.h"

namespace QelPet {

DESCRIBE(PlayerPetPvpData) {
  FIELDS(info, pet_list, pet_battle_list, pet_defence_list, isSelected);
}

std::shared_ptr<PetItem> PlayerPetPvpData::GetPetItem(const std::string& /*pet_id*/) const {
  NOT_BUILT();
}

std::vector<std::shared_ptr<PetData>> PlayerPetPvpData::PvpBattlePets() const { NOT_BUILT(); }

}  // namespace QelPet
