#include "config/units/HeroItemConfManager.h"

#include "inventory/Consumable.h"

namespace Conf {

DESCRIBE(HeroSoulConf, ItemConfig) {
  FIELDS(submark, hero_id, ui_shop_scale, required_player_level);
}

const Type* HeroSoulConf::ItemType() const { return &typeOf<Inv::HeroSoul>(); }

DESCRIBE(HeroStarUpConf) {
  FIELDS(level, max_level, extra_hp, extra_atk, item_code_1, item_stack_1, item_code_2,
         item_stack_2, item_code_3, item_stack_3, item_code_4, item_stack_4, item_code_5,
         item_stack_5, item_code_6, item_stack_6);
}

DESCRIBE(HeroStarConf) { FIELDS(hero_id, max_level, upgrade_cfgs); }

std::shared_ptr<HeroStarUpConf> HeroStarConf::GetUpConf(int /*star*/) const { NOT_BUILT(); }

DESCRIBE(HeroCompoundConf) {
  FIELDS(hero_id, hero_soul_id, hero_soul_stack, decompounds_stack, summon_price,
         require_challenge_id);
}

DESCRIBE(HeroItemConfManager, Conf::AConf) {
  FIELDS(cnf_item_hero_soul, cnf_hero_enhance_star, cnf_hero_compounds);
}

void HeroItemConfManager::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) {
  NOT_BUILT();
}

void HeroItemConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<HeroSoulConf> HeroItemConfManager::GetConf(const std::string& /*item_code*/) {
  NOT_BUILT();
}

std::shared_ptr<HeroStarConf> HeroItemConfManager::GetStarConf(int /*iid*/) { NOT_BUILT(); }

std::shared_ptr<HeroCompoundConf> HeroItemConfManager::GetCompoundConf(QELObjectID /*hid*/) {
  NOT_BUILT();
}

std::vector<std::string> HeroItemConfManager::GetUnlockHeroSouls(int /*player_level*/) {
  NOT_BUILT();
}

}  // namespace Conf
