// All pets of a player, with the souls that he has, and who of them serves a hero or guards a
// building.
#pragma once

namespace QelPet {

struct PetItem;
struct PetSoul;

struct EquipPet {
  int hero_id = 0;
  std::string pet_id;
  int is_master = 0;  // above 0: its skill is a main one
  int master_position = 0;
  DESCRIBED(EquipPet)
};

struct DefensePet {
  int build_id = 0;  // unique id
  std::string pet_id;
  int free_end_time = 0;  // until then it cannot be taken away
  DESCRIBED(DefensePet)
};

struct PlayerPetData {
  template <class T>
  using List = std::shared_ptr<std::vector<std::shared_ptr<T>>>;  // none: not told

  List<PetItem> pet_list;
  List<PetSoul> pet_soul_list;
  List<EquipPet> pet_equip_list;
  List<DefensePet> pet_defense_list;

  std::shared_ptr<PetItem> GetPetItem(const std::string& pet_id) const;
  std::shared_ptr<PetItem> GetPetItemByHero(int hero_id) const;
  std::shared_ptr<EquipPet> GetEquipPetByHero(int hero_id) const;
  std::shared_ptr<EquipPet> GetEquipPetByPet(const std::string& pet_id) const;
  std::shared_ptr<DefensePet> GetDefensePetByPet(const std::string& pet_id) const;
  std::shared_ptr<DefensePet> GetDefensePetByBuildId(int build_id) const;
  std::shared_ptr<PetSoul> GetSoul(const std::string& item_guid) const;
  std::shared_ptr<PetSoul> GetSoulByCode(const std::string& item_code) const;
  void AddDefensePet(const std::shared_ptr<PetItem>& pit, int build_id);
  void SortPetItems();
  static int SortPetItemByDisplayOrder(const PetItem& one, const PetItem& two);
  void SetRuntimePositions();
  void InitPetMagicReleased();
  void CopyProperties(const PlayerPetData& dt);  // the lists that it has; shared
  DESCRIBED(PlayerPetData)
};

}  // namespace QelPet
