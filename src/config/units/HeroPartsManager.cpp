/*
 * Reads a message that is a single table, not a set of named ones, and replaces the whole list
 * with its rows.
 */
#include "config/units/HeroPartsManager.h"

namespace Conf {

DESCRIBE(HeroCompoundOldConf) {
  FIELDS(quality, decompose_soul, evolution_soul, star_coef, summon_soul, summon_price,
         evolution_price);
}

DESCRIBE(HeroPartsManager, Conf::AConf) { FIELDS(cnf_hero_compounds); }

void HeroPartsManager::ParseServerConf(const std::string& bts) {
  cnf_hero_compounds = ReadRows<HeroCompoundOldConf>(DecodeRows(bts));
}

}  // namespace Conf
