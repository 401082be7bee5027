/*
 * Reads one table of hero bonuses and finds the row for a town centre level; a level without its
 * own row gets the first row.
 */
#include "config/modes/UnrealConfManager.h"

namespace Conf {

DESCRIBE(HeroPropPlusConf) { FIELDS(townLevel, armorPlus, hpPlus, attackPlus, hpVar); }

DESCRIBE(UnrealConfManager, Conf::AConf) {}

void UnrealConfManager::ParseServerConf(const std::string& bts) {
  cnf_heroprops = ReadRows<HeroPropPlusConf>(DecodeRows(bts));
}

std::shared_ptr<HeroPropPlusConf> UnrealConfManager::GetHeroPropPlus(int townLevel) {
  return RowOrFirst(cnf_heroprops, &HeroPropPlusConf::townLevel, townLevel);
}

}  // namespace Conf
