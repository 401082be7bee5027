/*
 * Keeps three tables about heroes: their souls, the steps of their stars and what it takes to make
 * them. Souls are found by item code, the other two by hero id. For one star step, GetStarConf
 * finds the hero and GetUpConf then picks the step from that hero's rows.
 */
#include "config/units/HeroItemConfManager.h"

#include "config/core/TableFile.h"
#include "inventory/items/Consumable.h"

namespace Conf {

DESCRIBE(HeroSoulConf, ItemConfig) {
  FIELDS(submark, hero_id, ui_shop_scale, required_player_level);
}

// Links these rows to the inventory's type for hero souls.
const Type* HeroSoulConf::ItemType() const { return &typeOf<Inv::HeroSoul>(); }

DESCRIBE(HeroStarUpConf) {
  FIELDS(level, max_level, extra_hp, extra_atk, item_code_1, item_stack_1, item_code_2,
         item_stack_2, item_code_3, item_stack_3, item_code_4, item_stack_4, item_code_5,
         item_stack_5, item_code_6, item_stack_6);
}

DESCRIBE(HeroStarConf) { FIELDS(hero_id, max_level, upgrade_cfgs); }

// The level field is what star is compared with, so it is the star's number and not a position
// counted from 0.
std::shared_ptr<HeroStarUpConf> HeroStarConf::GetUpConf(int star) const {
  return LevelRow(upgrade_cfgs, &HeroStarUpConf::level, star);
}

DESCRIBE(HeroCompoundConf) {
  FIELDS(hero_id, hero_soul_id, hero_soul_stack, decompounds_stack, summon_price,
         require_challenge_id);
}

DESCRIBE(HeroItemConfManager, Conf::AConf) {
  FIELDS(cnf_item_hero_soul, cnf_hero_enhance_star, cnf_hero_compounds);
}

void HeroItemConfManager::ParseServerConf(const std::string& bts) {
  const TableFile tables = DecodeTables(bts);
  // Each of the three tables may be absent from a message.
  ReadRowsIfThere(tables, "cnf_item_hero_soul", cnf_item_hero_soul);
  // Rows are merged by hero_id: five star rows of one hero become one HeroStarConf with five
  // entries in upgrade_cfgs.
  MergeRowsIfThere<HeroStarUpConf>(tables, "cnf_hero_enhance_star", cnf_hero_enhance_star,
                                   {"hero_id"});
  ReadRowsIfThere(tables, "cnf_hero_compounds", cnf_hero_compounds);
}

std::shared_ptr<HeroSoulConf> HeroItemConfManager::GetConf(const std::string& item_code) {
  return Find<&HeroSoulConf::item_code>(cnf_item_hero_soul, item_code);
}

std::shared_ptr<HeroStarConf> HeroItemConfManager::GetStarConf(int iid) {
  return Find<&HeroStarConf::hero_id>(cnf_hero_enhance_star, iid);
}

std::shared_ptr<HeroCompoundConf> HeroItemConfManager::GetCompoundConf(QELObjectID hid) {
  return Find<&HeroCompoundConf::hero_id>(cnf_hero_compounds, hid);
}

// A requirement equal to the player's level is met: at level 10, souls that ask for 1 or 10 are
// listed and one that asks for 11 is not. The codes keep the order of the table.
std::vector<std::string> HeroItemConfManager::GetUnlockHeroSouls(int player_level) {
  std::vector<std::string> codes;
  for (const std::shared_ptr<HeroSoulConf>& soul : cnf_item_hero_soul) {
    if (soul->required_player_level <= player_level) codes.push_back(soul->item_code);
  }
  return codes;
}

}  // namespace Conf
