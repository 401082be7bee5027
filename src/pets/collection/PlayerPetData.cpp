/*
 * Answers questions about a player's pets by searching four shared lists. Equip and defense rows
 * name a pet only by its id, so going from a hero to his pet takes two searches, one for the row
 * and one for the pet. A null list gives null from the lookups, and CopyProperties passes it over.
 * SetRuntimePositions numbers the pets in the order they have at that moment, so it has to run
 * after SortPetItems if the numbers are to match the sorted order.
 */
#include "pets/collection/PlayerPetData.h"

#include "config/core/Rows.h"
#include "game/AtHand.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetItemConf.h"
#include "pets/collection/PetSoul.h"

namespace QelPet {

template <class T, class Owner, class Key, class V>
static std::shared_ptr<T> firstOf(const PlayerPetData::List<T>& list, Key Owner::*key,
                                  const V& value) {
  return list ? Conf::FirstRow(*list, key, value) : nullptr;
}

// Pets without a row stand last.
static int orderOf(const PetItem& pet) {
  // The cast gives null for a pet without a row and also for a row of another type.
  const auto row = std::dynamic_pointer_cast<PetItemConf>(pet.ItCf());
  return row ? row->display_order : std::numeric_limits<int>::max();
}

DESCRIBE(EquipPet) { FIELDS(hero_id, pet_id, is_master, master_position); }

DESCRIBE(DefensePet) { FIELDS(build_id, pet_id, free_end_time); }

DESCRIBE(PlayerPetData) { FIELDS(pet_list, pet_soul_list, pet_equip_list, pet_defense_list); }

std::shared_ptr<PetItem> PlayerPetData::GetPetItem(const std::string& pet_id) const {
  return firstOf(pet_list, &PetItem::pet_id, pet_id);
}

std::shared_ptr<PetItem> PlayerPetData::GetPetItemByHero(int hero_id) const {
  const auto worn = GetEquipPetByHero(hero_id);
  return worn ? GetPetItem(worn->pet_id) : nullptr;
}

std::shared_ptr<EquipPet> PlayerPetData::GetEquipPetByHero(int hero_id) const {
  return firstOf(pet_equip_list, &EquipPet::hero_id, hero_id);
}

std::shared_ptr<EquipPet> PlayerPetData::GetEquipPetByPet(const std::string& pet_id) const {
  return firstOf(pet_equip_list, &EquipPet::pet_id, pet_id);
}

std::shared_ptr<DefensePet> PlayerPetData::GetDefensePetByPet(const std::string& pet_id) const {
  return firstOf(pet_defense_list, &DefensePet::pet_id, pet_id);
}

std::shared_ptr<DefensePet> PlayerPetData::GetDefensePetByBuildId(int build_id) const {
  return firstOf(pet_defense_list, &DefensePet::build_id, build_id);
}

std::shared_ptr<PetSoul> PlayerPetData::GetSoul(const std::string& item_guid) const {
  return firstOf(pet_soul_list, &PetSoul::item_guid, item_guid);
}

std::shared_ptr<PetSoul> PlayerPetData::GetSoulByCode(const std::string& item_code) const {
  if (!pet_soul_list) return nullptr;
  for (const std::shared_ptr<PetSoul>& soul : *pet_soul_list) {
    // The code is on the soul's row, not on the soul itself, so firstOf cannot search for it.
    // Souls without a row are passed over.
    if (soul && soul->ItCf() && soul->ItCf()->item_code == item_code) return soul;
  }
  return nullptr;
}

void PlayerPetData::AddDefensePet(const std::shared_ptr<PetItem>& pit, int build_id) {
  // A pet guards one building at most: a second call for it changes neither the building nor the
  // end time.
  if (GetDefensePetByPet(pit->pet_id)) return;
  if (!pet_defense_list) {
    pet_defense_list = std::make_shared<std::vector<std::shared_ptr<DefensePet>>>();
  }
  const auto guard = pet_defense_list->emplace_back(std::make_shared<DefensePet>());
  guard->pet_id = pit->pet_id;
  guard->build_id = build_id;
  guard->free_end_time = serverNow() + 3600;
}

void PlayerPetData::SortPetItems() {
  if (!pet_list) return;
  // Stable, so pets of equal order, among them those without a row, stay as they stood to each
  // other.
  std::ranges::stable_sort(*pet_list, {}, [](const auto& pet) { return orderOf(*pet); });
}

int PlayerPetData::SortPetItemByDisplayOrder(const PetItem& one, const PetItem& two) {
  const int first = orderOf(one), second = orderOf(two);
  // Compared, not subtracted, since a negative order minus the int maximum would overflow. Orders
  // 5 and 9 give 0 - 1 = -1.
  return (first > second) - (first < second);
}

void PlayerPetData::SetRuntimePositions() {
  if (!pet_list) return;
  int position = 0;
  for (const std::shared_ptr<PetItem>& pet : *pet_list) pet->position = position++;
}

void PlayerPetData::InitPetMagicReleased() {
  if (!pet_list) return;
  for (const std::shared_ptr<PetItem>& pet : *pet_list) pet->InitMagicReleased();
}

void PlayerPetData::CopyProperties(const PlayerPetData& dt) {
  // An empty list replaces the old one, only a null one does not. Afterwards a guard added through
  // one object shows in the other.
  if (dt.pet_list) pet_list = dt.pet_list;
  if (dt.pet_soul_list) pet_soul_list = dt.pet_soul_list;
  if (dt.pet_equip_list) pet_equip_list = dt.pet_equip_list;
  if (dt.pet_defense_list) pet_defense_list = dt.pet_defense_list;
}

}  // namespace QelPet
