/*
 * Turns the numbered columns of table rows into lists of costs, and finds the row for a level. The
 * usual path has two steps: GetUpConf or UpCf picks a row out of upgrade_cfgs by its level field,
 * then RequiredRes and RequiredItems tell what that row costs. Rows of PetLevelUpgradeConf are the
 * exception, since they have no such columns and their fields are read directly. Resource lists
 * are built anew on each call, so changing one does not touch the row.
 */
#include "pets/collection/UpgradeItemConf.h"

#include "config/core/Rows.h"
#include "inventory/items/Item.h"
#include "inventory/items/ResItem.h"
#include "pets/collection/PetUtility.h"

namespace QelPet {

// What a row asks for of up to three resources.
template <class Row>
static std::vector<std::shared_ptr<Inv::ResItem>> resources(const Row& row) {
  // A template, because UpgradeItemConf and PetMoshenCompoundConf have the same column names but
  // no common base.
  std::vector<std::shared_ptr<Inv::ResItem>> list;
  const auto add = [&](Resource kind, int amount) {
    // An unused slot has amount 0 and drops out, whatever its type says. Amounts 100, 0 and 50
    // give two entries, in column order. The same type in two slots gives two entries, not a sum.
    if (amount <= 0) return;
    list.push_back(std::make_shared<Inv::ResItem>());
    list.back()->res_type = kind;
    list.back()->res_num = amount;
  };
  add(row.res_type_1, row.res_num_1);
  add(row.res_type_2, row.res_num_2);
  add(row.res_type_3, row.res_num_3);
  return list;
}

DESCRIBE(UpgradeItemConf) {
  FIELDS(res_type_1, res_num_1, res_type_2, res_num_2, res_type_3, res_num_3, item_code_1,
         item_stack_1, item_code_2, item_stack_2, item_code_3, item_stack_3, item_code_4,
         item_stack_4, item_code_5, item_stack_5, item_code_6, item_stack_6);
}

std::vector<std::shared_ptr<Inv::ResItem>> UpgradeItemConf::RequiredRes() const {
  return resources(*this);
}

std::vector<std::shared_ptr<Inv::Item>> UpgradeItemConf::RequiredItems() const {
  PetUtility::Items items;
  // All six slots are handed over, filled or not. PetUtility settles which of them become items,
  // so callers must not count on six entries.
  PetUtility::AddItemToListEx(items, item_code_1, item_stack_1);
  PetUtility::AddItemToListEx(items, item_code_2, item_stack_2);
  PetUtility::AddItemToListEx(items, item_code_3, item_stack_3);
  PetUtility::AddItemToListEx(items, item_code_4, item_stack_4);
  PetUtility::AddItemToListEx(items, item_code_5, item_stack_5);
  PetUtility::AddItemToListEx(items, item_code_6, item_stack_6);
  return items;
}

DESCRIBE(PetCompoundConf) {
  FIELDS(pet_id, pet_soul_id, pet_soul_stack, summon_price, require_challenge_id);
}

std::vector<std::shared_ptr<Inv::Item>> PetCompoundConf::RequiredItems() const {
  // Without a soul id there is nothing to ask for. The stack is not looked at: an id with stack 0
  // still gives one item, with stack 0.
  if (pet_soul_id.empty()) return {};
  const auto soul = std::make_shared<Inv::Item>();
  soul->item_code = pet_soul_id;
  soul->stack = pet_soul_stack;
  return {soul};
}

DESCRIBE(PetMoshenCompoundConf, PetCompoundConf) {
  FIELDS(required_item_level, res_type_1, res_num_1, res_type_2, res_num_2, res_type_3, res_num_3);
}

std::vector<std::shared_ptr<Inv::ResItem>> PetMoshenCompoundConf::RequiredRes() const {
  return resources(*this);
}

DESCRIBE(PetLevelUpgradeConf) {
  FIELDS(level, upgrade_exp, allow_item, required_manna_num, required_star);
}

DESCRIBE(PetLevelConf) { FIELDS(pet_id, max_level, upgrade_cfgs); }

std::shared_ptr<PetLevelUpgradeConf> PetLevelConf::GetUpConf(int lv) const {
  return Conf::RowOrFirst(upgrade_cfgs, &PetLevelUpgradeConf::level, lv);
}

std::string PetLevelConf::GetRequiredCode(int lv) const {
  const auto row = GetUpConf(lv);
  // Empty both when no row is found and when the row names no item, so a caller cannot tell the
  // two apart by this result.
  return row ? row->allow_item : "";
}

// A star row is a cost row as well, so RequiredRes and RequiredItems work on it unchanged.
DESCRIBE(PetStarUpgradeConf, UpgradeItemConf) { FIELDS(level, normal_extra_hp, extra_hp); }

DESCRIBE(PetStarConf) { FIELDS(pet_id, max_level, upgrade_cfgs); }

std::shared_ptr<PetStarUpgradeConf> PetStarConf::UpCf(int lv) const {
  return Conf::RowOrFirst(upgrade_cfgs, &PetStarUpgradeConf::level, lv);
}

DESCRIBE(PetMoshenStarUpgradeConf, UpgradeItemConf) {
  FIELDS(level, prop_times, upgrade_required_moshen_level);
}

DESCRIBE(PetMoshenStarConf) { FIELDS(pet_id, max_level, upgrade_cfgs); }

std::shared_ptr<PetMoshenStarUpgradeConf> PetMoshenStarConf::GetUpConf(int lv) const {
  return Conf::RowOrFirst(upgrade_cfgs, &PetMoshenStarUpgradeConf::level, lv);
}

DESCRIBE(PetMoshenLevelUpgradeConf, UpgradeItemConf) {
  FIELDS(level, enhance_rate, res_type, res_num);
}

DESCRIBE(PetMoshenLevelConf) { FIELDS(pet_id, max_level, upgrade_cfgs); }

std::shared_ptr<PetMoshenLevelUpgradeConf> PetMoshenLevelConf::GetUpConf(int lv) const {
  return Conf::RowOrFirst(upgrade_cfgs, &PetMoshenLevelUpgradeConf::level, lv);
}

DESCRIBE(PetMagicUpgradeConf, UpgradeItemConf) { FIELDS(level); }

DESCRIBE(PetMagicConf) { FIELDS(pet_id, magic_id, max_level, upgrade_cfgs); }

std::shared_ptr<PetMagicUpgradeConf> PetMagicConf::GetUpConf(int lv) const {
  return Conf::RowOrFirst(upgrade_cfgs, &PetMagicUpgradeConf::level, lv);
}

}  // namespace QelPet
