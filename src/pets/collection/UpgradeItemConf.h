// What pets need to grow: one table for each way, one row for each level.
#pragma once
#include "game/player/Resource.h"

namespace Inv {
struct Item;
struct ResItem;
}  // namespace Inv

namespace QelPet {

// Up to three resources and six kinds of items.
struct UpgradeItemConf {
  // The type alone does not tell whether a slot is in use: Gold is only the default, and an amount
  // of 0 means no cost.
  Resource res_type_1 = RESOURCE_Gold;
  int res_num_1 = 0;
  Resource res_type_2 = RESOURCE_Gold;
  int res_num_2 = 0;
  Resource res_type_3 = RESOURCE_Gold;
  int res_num_3 = 0;
  // Code and stack with the same number belong together.
  std::string item_code_1;
  int item_stack_1 = 0;
  std::string item_code_2;
  int item_stack_2 = 0;
  std::string item_code_3;
  int item_stack_3 = 0;
  std::string item_code_4;
  int item_stack_4 = 0;
  std::string item_code_5;
  int item_stack_5 = 0;
  std::string item_code_6;
  int item_stack_6 = 0;

  // Lets a derived row be destroyed through a pointer to this base.
  virtual ~UpgradeItemConf() = default;
  // Not virtual: a derived row with a cost of its own does not change what this returns.
  std::vector<std::shared_ptr<Inv::ResItem>> RequiredRes() const;
  std::vector<std::shared_ptr<Inv::Item>> RequiredItems() const;
  DESCRIBED(UpgradeItemConf)
};

// A cost in one kind of soul. RequiredItems covers the soul and its stack only; summon_price and
// require_challenge_id have to be read separately.
struct PetCompoundConf {
  std::string pet_id;
  std::string pet_soul_id;
  int pet_soul_stack = 0;
  int summon_price = 0;
  std::string require_challenge_id;

  virtual ~PetCompoundConf() = default;
  std::vector<std::shared_ptr<Inv::Item>> RequiredItems() const;
  DESCRIBED(PetCompoundConf)
};

// Adds up to three resources to the soul cost. RequiredItems still comes from the base, so the
// whole cost takes both calls.
struct PetMoshenCompoundConf : PetCompoundConf {
  int required_item_level = 0;
  // The default is Diamond here but Gold in UpgradeItemConf, which matters for a row that gives an
  // amount and no type.
  Resource res_type_1 = RESOURCE_Diamond;
  int res_num_1 = 0;
  Resource res_type_2 = RESOURCE_Diamond;
  int res_num_2 = 0;
  Resource res_type_3 = RESOURCE_Diamond;
  int res_num_3 = 0;

  std::vector<std::shared_ptr<Inv::ResItem>> RequiredRes() const;
  DESCRIBED(PetMoshenCompoundConf)
};

// Stands apart from UpgradeItemConf: allow_item is a code without a stack, so there is no list of
// items to build from it.
struct PetLevelUpgradeConf {
  int level = 0;
  int upgrade_exp = 0;
  std::string allow_item;
  int required_manna_num = 0;
  int required_star = 0;
  DESCRIBED(PetLevelUpgradeConf)
};

// GetUpConf does not compare the level with max_level, so a caller who cares about the limit has
// to check it first. The same holds for the other tables below.
struct PetLevelConf {
  std::string pet_id;
  int max_level = 0;
  std::vector<std::shared_ptr<PetLevelUpgradeConf>> upgrade_cfgs;

  std::shared_ptr<PetLevelUpgradeConf> GetUpConf(int lv) const;
  std::string GetRequiredCode(int lv) const;
  DESCRIBED(PetLevelConf)
};

struct PetStarUpgradeConf : UpgradeItemConf {
  int level = 0;
  int normal_extra_hp = 0;
  int extra_hp = 0;  // for each level of the pet
  DESCRIBED(PetStarUpgradeConf)
};

struct PetStarConf {
  std::string pet_id;
  int max_level = 0;
  std::vector<std::shared_ptr<PetStarUpgradeConf>> upgrade_cfgs;

  std::shared_ptr<PetStarUpgradeConf> UpCf(int lv) const;
  DESCRIBED(PetStarConf)
};

struct PetMoshenStarUpgradeConf : UpgradeItemConf {
  int level = 0;
  int prop_times = 0;  // percent of the attack
  // A condition, not a cost: neither RequiredRes nor RequiredItems mentions it.
  int upgrade_required_moshen_level = 0;
  DESCRIBED(PetMoshenStarUpgradeConf)
};

struct PetMoshenStarConf {
  std::string pet_id;
  int max_level = 0;
  std::vector<std::shared_ptr<PetMoshenStarUpgradeConf>> upgrade_cfgs;

  std::shared_ptr<PetMoshenStarUpgradeConf> GetUpConf(int lv) const;
  DESCRIBED(PetMoshenStarConf)
};

struct PetMoshenLevelUpgradeConf : UpgradeItemConf {
  int level = 0;
  int enhance_rate = 0;
  // A resource besides the three numbered pairs of the base. RequiredRes does not include it, so
  // it has to be read from the row.
  Resource res_type = RESOURCE_Gold;
  int res_num = 0;
  DESCRIBED(PetMoshenLevelUpgradeConf)
};

struct PetMoshenLevelConf {
  std::string pet_id;
  int max_level = 0;
  std::vector<std::shared_ptr<PetMoshenLevelUpgradeConf>> upgrade_cfgs;

  std::shared_ptr<PetMoshenLevelUpgradeConf> GetUpConf(int lv) const;
  DESCRIBED(PetMoshenLevelConf)
};

// Adds nothing but the key for the lookup; the costs are all in the base.
struct PetMagicUpgradeConf : UpgradeItemConf {
  int level = 0;
  DESCRIBED(PetMagicUpgradeConf)
};

// Carries a magic_id besides the pet_id, so one pet can have a table for each of several magics.
struct PetMagicConf {
  std::string pet_id;
  std::string magic_id;
  int max_level = 0;
  std::vector<std::shared_ptr<PetMagicUpgradeConf>> upgrade_cfgs;

  std::shared_ptr<PetMagicUpgradeConf> GetUpConf(int lv) const;
  DESCRIBED(PetMagicConf)
};

}  // namespace QelPet
