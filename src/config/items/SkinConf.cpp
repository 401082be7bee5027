/*
 * Works out what a skin's level costs, what it adds and what breaking it down returns. Numbered
 * columns are gathered into lists, items through AddParseItemData and resources through amounts.
 * Lookups by level go through GetLevelConf, which falls back to the last row. SkinDataManager
 * decides whether benefits come from that row or from EquipmentConf.
 */
#include "config/items/SkinConf.h"

#include "config/buildings/BuildingConf.h"
#include "config/items/SmithingConf.h"
#include "heroes/data/SkinDataManager.h"
#include "inventory/items/Equipment.h"

namespace Conf {

DESCRIBE(SkinLevelConf) {
  FIELDS(level, atk_val, hp_val, speed_val, up_item_code_1, up_item_stack_1, up_item_level_1,
         up_item_code_2, up_item_stack_2, up_item_level_2, up_res_type_1, up_res_num_1,
         up_res_type_2, up_res_num_2, enhance_rate, add_exp, upgrade_exp, broken_res_type_1,
         broken_res_num_1, broken_res_type_2, broken_res_num_2);
}

namespace {

// What has a number above 0, of two amounts.
template <class T>
std::vector<T> amounts(Resource type1, int number1, Resource type2, int number2) {
  // Numbers 0 and 500 give one entry, the second amount, so callers must go by the type and not by
  // the position.
  std::vector<T> found;
  if (number1 > 0) found.push_back(T{type1, number1});
  if (number2 > 0) found.push_back(T{type2, number2});
  return found;
}

}  // namespace

const Rows<RequiredConfig>& SkinLevelConf::UpRequiredItems() const {
  return mUpRequiredItems.get([this] {
    Rows<RequiredConfig> items;
    // The level goes before the count here, while the columns have them the other way round; both
    // are ints, so the compiler would not notice a swap.
    SmithingUpConf::AddParseItemData(items, up_item_code_1, up_item_level_1, up_item_stack_1);
    SmithingUpConf::AddParseItemData(items, up_item_code_2, up_item_level_2, up_item_stack_2);
    return items;
  });
}

std::vector<ResConfig> SkinLevelConf::UpRequiredReses() const {
  return amounts<ResConfig>(up_res_type_1, up_res_num_1, up_res_type_2, up_res_num_2);
}

const std::vector<Resouce_BreakdownConfig>& SkinLevelConf::BrokenReses() const {
  return mBrokenReses.get([this] {
    return amounts<Resouce_BreakdownConfig>(broken_res_type_1, broken_res_num_1, broken_res_type_2,
                                            broken_res_num_2);
  });
}

bool SkinLevelConf::IsItemUpRequired(const std::string& item_code, int itemLevel) const {
  return std::ranges::any_of(UpRequiredItems(), [&](const std::shared_ptr<RequiredConfig>& item) {
    // The row's level is an upper limit: if it says 5, items of level 3 and 5 match and one of
    // level 6 does not.
    return item->item_code == item_code && item->level >= itemLevel;
  });
}

DESCRIBE(SkinConf, EquipmentConf) {
  FIELDS(skin_type, atlasName, ename, heroes, max_level, upLevels, refine_item_code, refine_level,
         tgt_skin_id, required_skin_id, required_skin_stack, tgt_item_code, req_item_code,
         req_item_level, req_res_type_1, req_res_num_1, req_res_type_2, req_res_num_2);
}

const Type* SkinConf::ItemType() const { return &typeOf<Inv::SkinData>(); }

std::vector<Inv::Item_Benefit> SkinConf::CalculateBenefits(int level) const {
  // Enhance_cfgs asks the same switch and must stay in step with this: under the new system the
  // level row is the only source of benefits, and that list is empty.
  if (!QuvData::SkinDataManager::Instance()->NewSkinSystem())
    return EquipmentConf::CalculateBenefits(level);
  const std::shared_ptr<SkinLevelConf> row = GetLevelConf(level);
  if (!row) return {};
  std::vector<Inv::Item_Benefit> benefits(3);
  benefits[0].att = EConfig::Attrs::hit;
  benefits[0].upVal = static_cast<float>(row->atk_val);
  benefits[1].att = EConfig::Attrs::hp;
  benefits[1].upVal = static_cast<float>(row->hp_val);
  benefits[2].att = EConfig::Attrs::speed;
  benefits[2].upVal = row->speed_val;
  return benefits;
}

const std::vector<BenefitConfig>& SkinConf::Enhance_cfgs() const {
  // The function returns a reference, so the empty list has to outlive the call.
  static const std::vector<BenefitConfig> none;
  return QuvData::SkinDataManager::Instance()->NewSkinSystem() ? none
                                                               : EquipmentConf::Enhance_cfgs();
}

QELObjectID SkinConf::MainHero() {
  // The ids are parsed again on each call, so `hero` follows the present text of `heroes`.
  ParseHeroes();
  return hero;
}

std::vector<QELObjectID> SkinConf::ParseHeroes() {
  std::vector<QELObjectID> others = BuildingConf::SplitIds(heroes);
  // Ids 11, 12 and 13 make 11 the main hero and return 12 and 13. Without ids `hero` keeps its
  // former value.
  if (!others.empty()) {
    hero = others.front();
    others.erase(others.begin());
  }
  return others;
}

std::vector<std::string> SkinConf::GetSacrificeItems(int level) const {
  std::vector<std::string> codes;
  if (const std::shared_ptr<SkinLevelConf> row = GetLevelConf(level)) {
    for (const std::shared_ptr<RequiredConfig>& item : row->UpRequiredItems()) {
      // Codes come in column order, and a code that both columns name comes twice.
      codes.push_back(item->item_code);
    }
  }
  return codes;
}

std::shared_ptr<SkinLevelConf> SkinConf::GetLevelConf(int level) const {
  return RowOrLast(upLevels, &SkinLevelConf::level, level);
}

std::vector<ResConfig> SkinConf::IntegratedReses() const {
  return amounts<ResConfig>(req_res_type_1, req_res_num_1, req_res_type_2, req_res_num_2);
}

DESCRIBE(SkinRefineConf) { FIELDS(retain_atk, retain_hp, retain_armor); }

}  // namespace Conf
