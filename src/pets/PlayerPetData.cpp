/*
 * Describes a player's pets, souls, hero assignments and building defence assignments as four
 * lists. An assignment record refers to its pet by pet_id, so getting from a hero or a building to
 * the pet itself takes a second lookup. The accessors cover both directions: from the pet, and
 * from the hero or building.
 */
#include "pets/PlayerPetData.h"

namespace QelPet {

// Ties pet_id to hero_id; is_master and master_position belong to this pairing, not to the pet's
// own record.
DESCRIBE(EquipPet) { FIELDS(hero_id, pet_id, is_master, master_position); }

// Ties pet_id to build_id, with free_end_time stored per assignment.
DESCRIBE(DefensePet) { FIELDS(build_id, pet_id, free_end_time); }

DESCRIBE(PlayerPetData) { FIELDS(pet_list, pet_soul_list, pet_equip_list, pet_defense_list); }

// Pet ids are strings while hero and build ids are ints. The compiler therefore catches a pet id
// passed as a hero id, but not a hero id passed as a build id.
std::shared_ptr<PetItem> PlayerPetData::GetPetItem(const std::string& /*pet_id*/) const {
  NOT_BUILT();
}

std::shared_ptr<PetItem> PlayerPetData::GetPetItemByHero(int /*hero_id*/) const { NOT_BUILT(); }

std::shared_ptr<EquipPet> PlayerPetData::GetEquipPetByHero(int /*hero_id*/) const { NOT_BUILT(); }

std::shared_ptr<EquipPet> PlayerPetData::GetEquipPetByPet(const std::string& /*pet_id*/) const {
  NOT_BUILT();
}

std::shared_ptr<DefensePet> PlayerPetData::GetDefensePetByPet(const std::string& /*pet_id*/) const {
  NOT_BUILT();
}

std::shared_ptr<DefensePet> PlayerPetData::GetDefensePetByBuildId(int /*build_id*/) const {
  NOT_BUILT();
}

std::shared_ptr<PetSoul> PlayerPetData::GetSoul(const std::string& /*item_guid*/) const {
  NOT_BUILT();
}

// The code and the guid are both strings, so passing one to the other's lookup compiles.
std::shared_ptr<PetSoul> PlayerPetData::GetSoulByCode(const std::string& /*item_code*/) const {
  NOT_BUILT();
}

void PlayerPetData::AddDefensePet(const std::shared_ptr<PetItem>& /*pit*/, int /*build_id*/) {
  NOT_BUILT();
}

void PlayerPetData::SortPetItems() { NOT_BUILT(); }

// Returns an int, not the bool less-than that std::sort expects. Passed there directly, both -1
// and 1 would count as true and break the ordering rule.
int PlayerPetData::SortPetItemByDisplayOrder(const PetItem& /*one*/, const PetItem& /*two*/) {
  NOT_BUILT();
}

void PlayerPetData::SetRuntimePositions() { NOT_BUILT(); }

void PlayerPetData::InitPetMagicReleased() { NOT_BUILT(); }

// The source is const, so copying runs one way, from dt into this object.
void PlayerPetData::CopyProperties(const PlayerPetData& /*dt*/) { NOT_BUILT(); }

}  // namespace QelPet
