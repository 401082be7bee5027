/*
 * Keeps a list of pets with their places and notes in mChanged when a pick alters it. Lookups go
 * by pet_id, and edits happen in the list itself, so whoever shares it sees them.
 */
#include "pet_modes/line_up/PickupEmModePets.h"

#include "config/core/Rows.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetManager.h"
#include "pets/fighting/BattlePet.h"

namespace QelPet {

DESCRIBE(PickupEmModePets) { FIELDS(pets); }

// A pet already listed only gets a new place, so it never has two entries.
void PickupEmModePets::AddPet(const std::string& pet_id, int mode) {
  auto entry = GetPet(pet_id);
  if (!entry) {
    entry = pets->emplace_back(std::make_shared<BattlePet>());
    entry->pet_id = pet_id;
  }
  entry->mode = mode;
  mChanged = true;
}

void PickupEmModePets::RemovePet(const std::string& pet_id) {
  // GetPet gives null for an unknown pet, which is not found in the list, so nothing is erased.
  const auto entry = std::ranges::find(*pets, GetPet(pet_id));
  if (entry == pets->end()) return;
  pets->erase(entry);
  mChanged = true;
}

std::shared_ptr<BattlePet> PickupEmModePets::GetPet(const std::string& pet_id) const {
  return Conf::FirstRow(*pets, &BattlePet::pet_id, pet_id);
}

bool PickupEmModePets::HasPet(const Items* items, const std::string& pet_id) {
  return items && Conf::FirstRow(*items, &PetItem::pet_id, pet_id);
}

void PickupEmModePets::ClearInvalidPets(int maxNum) {
  if (std::erase_if(*pets, [&](const auto& entry) { return entry->mode > maxNum; }) > 0) {
    mChanged = true;
  }
}

const PickupEmModePets::Entries& PickupEmModePets::CheckBattlePets(const Items* items) {
  // Null items count as owning nothing and empty the list. mChanged stays as it was.
  std::erase_if(*pets, [&](const auto& entry) { return !HasPet(items, entry->pet_id); });
  return *pets;
}

// Not a pure count: pets no longer owned are dropped from the list first.
int PickupEmModePets::CurPickupNum(int maxNum) {
  const Entries& owned = CheckBattlePets(PetManager::Instance()->PlayerPetItems());
  return static_cast<int>(
      std::ranges::count_if(owned, [&](const auto& entry) { return entry->mode <= maxNum; }));
}

void PickupEmModePets::SetBattlePets(const Items* items) {
  pets->clear();
  if (!items) return;
  for (const auto& pet : *items) AddPet(pet->pet_id, static_cast<int>(pet->EmMode()));
}

}  // namespace QelPet
