// The table rows of pets, pet souls and pet coins as items, and the older text rows of the same.
#pragma once

#include "game/player/Resource.h"
#include "inventory/items/ItemConfig.h"

namespace QelPet {

struct CsvPetItem {
  std::string name, pet_id, alias_name;
  int quality = 0;
  std::string background, sprite;
  int max_stack = 0, marquee = 0;
  std::string desc;
  int level = 0;
  Resource enhance_res = RESOURCE_Gold;
  int enhance_num = 0;
  DESCRIBED(CsvPetItem)
};

struct CsvPetSoul {
  std::string name, pet_id, item_code;
  int quality = 0;
  std::string background, sprite;
  int max_stack = 0, marquee = 0;
  std::string desc;
  int level = 0;
  Resource enhance_res = RESOURCE_Gold;
  int enhance_num = 0;
  DESCRIBED(CsvPetSoul)
};

struct PetCoinConf : ItemConfig {
  const Type* ItemType() const override;
  DESCRIBED(PetCoinConf)
};

struct PetItemConf : ItemConfig {
  std::string alias_name;  // a picture
  int display_order = 0;
  std::string pet_id;
  std::string moshen_sprite;

  const Type* ItemType() const override;
  void SetUpgradeData(const CsvPetItem& /*row*/) {}
  void SortUpgradeDatas() {}
  DESCRIBED(PetItemConf)
};

struct PetItemUpgradeConf {
  int level = 0;
  Resource enhance_res = RESOURCE_Gold;
  int enhance_num = 0;
  DESCRIBED(PetItemUpgradeConf)
};

struct PetSoulConf : ItemConfig {
  enum class SoulSk : int { None = 0, Chip = 1, Essence = 2, Manna = 3, Holy = 4 };

  std::string pet_id;
  SoulSk soul_type = SoulSk::None;
  std::string soul_sprite;
  int exp = 0;        // that one soul gives
  int fill_type = 0;  // of a pet tower
  int fill_amount = 0;

  const Type* ItemType() const override;
  void SetUpgradeData(const CsvPetSoul& /*row*/) {}
  void SortUpgradeDatas() {}
  DESCRIBED(PetSoulConf)
};

}  // namespace QelPet
