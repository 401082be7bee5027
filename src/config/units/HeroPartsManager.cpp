#include "config/units/HeroPartsManager.h"

namespace Conf {

DESCRIBE(HeroCompoundOldConf) {
  FIELDS(quality, decompose_soul, evolution_soul, star_coef, summon_soul, summon_price,
         evolution_price);
}

DESCRIBE(HeroPartsManager, Conf::AConf) { FIELDS(cnf_hero_compounds); }

void HeroPartsManager::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) { NOT_BUILT(); }

void HeroPartsManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

}  // namespace Conf
