/*
 * Turns a saved line-up into pets ready to fight. Each entry is matched by id with a pet in
 * pet_list; those that pass the checks get a new PetData and are sorted by place. Without a battle
 * list the result is empty.
 */
#include "pet_modes/battle/PlayerPetPvpData.h"

#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerInfo.h"
#include "pets/fighting/BattlePet.h"
#include "pets/fighting/PetData.h"

namespace QelPet {

DESCRIBE(PlayerPetPvpData) {
  FIELDS(info, pet_list, pet_battle_list, pet_defence_list, isSelected);
}

std::shared_ptr<PetItem> PlayerPetPvpData::GetPetItem(const std::string& pet_id) const {
  if (!pet_list) return nullptr;
  const auto found = std::ranges::find_if(
      *pet_list, [&](const auto& pet) { return pet && pet->pet_id == pet_id; });
  return found == pet_list->end() ? nullptr : *found;
}

std::vector<std::shared_ptr<PetData>> PlayerPetPvpData::PvpBattlePets() const {
  std::vector<std::shared_ptr<PetData>> pets;
  if (!pet_battle_list) return pets;
  const int limit = PetManager::Instance()->MaxPets();
  for (const auto& entry : *pet_battle_list) {
    const auto item = GetPetItem(entry->pet_id);
    if (!item || !item->Cnf()) continue;  // no table has it
    // The limit itself is allowed: with 5, mode 5 stays and mode 6 is logged and left out.
    if (entry->mode > limit) {
      Log::error("The battle mode is over!{},mode={}", entry->pet_id, entry->mode);
      continue;
    }
    item->InitMagicReleased();
    pets.push_back(std::make_shared<PetData>(item));
    pets.back()->eMode = PetItem::EmbattleMode(entry->mode);
  }
  // Stable, so pets with the same mode keep the order of the list.
  std::ranges::stable_sort(pets, {}, [](const auto& pet) { return pet->eMode; });
  return pets;
}

}  // namespace QelPet
