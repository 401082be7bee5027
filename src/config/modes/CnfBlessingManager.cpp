/*
 * Implements four managers of the same shape, each of which decodes one blessing table into a new
 * holder object. A parse replaces the holder instead of emptying it, so whoever copied the old
 * pointer keeps the old rows. Before a parse and after Clear, the lookups return null or an empty
 * list.
 */
#include "config/modes/CnfBlessingManager.h"

#include "config/modes/BlessingData.h"

namespace Conf {

DESCRIBE(CnfBlessing) { FIELDS(cnf_blessing); }

DESCRIBE(CnfBlessingManager, Conf::AConf) {}

void CnfBlessingManager::ParseServerConf(const std::string& bts) {
  cnf = std::make_shared<CnfBlessing>();
  // The key names a single table, so the bytes are decoded as plain rows and not as a set of named
  // tables.
  cnf->cnf_blessing = ReadRows<BlessingData>(DecodeRows(bts));
}

std::shared_ptr<BlessingData> CnfBlessingManager::GetData(const std::string& id) {
  return cnf ? Find<&BlessingData::ID>(cnf->cnf_blessing, id) : nullptr;
}

DESCRIBE(CnfBlessingCategory) { FIELDS(cnf_blessing_category); }

DESCRIBE(CnfBlessingCategoryManager, Conf::AConf) {}

void CnfBlessingCategoryManager::ParseServerConf(const std::string& bts) {
  cnf = std::make_shared<CnfBlessingCategory>();
  cnf->cnf_blessing_category = ReadRows<BlessingCategoryData>(DecodeRows(bts));
}

Rows<BlessingCategoryData> CnfBlessingCategoryManager::GetCategoryDatas(
    const std::string& category) {
  // The filter runs on a copy, so the list in the holder keeps its other categories.
  Rows<BlessingCategoryData> rows = cnf ? cnf->cnf_blessing_category : Rows<BlessingCategoryData>();
  std::erase_if(rows, [&](const auto& row) { return row->Category != category; });
  return rows;
}

DESCRIBE(CnfBlessingExp) { FIELDS(cnf_blessing_exp); }

DESCRIBE(CnfBlessingExpManager, Conf::AConf) {}

void CnfBlessingExpManager::ParseServerConf(const std::string& bts) {
  cnf = std::make_shared<CnfBlessingExp>();
  cnf->cnf_blessing_exp = ReadRows<BlessingExpData>(DecodeRows(bts));
}

std::shared_ptr<BlessingExpData> CnfBlessingExpManager::GetData(int quality) {
  // One row covers all levels of a quality, so the level is no part of the key.
  return cnf ? Find<&BlessingExpData::quality>(cnf->cnf_blessing_exp, quality) : nullptr;
}

DESCRIBE(CnfBlessingPrice) { FIELDS(cnf_blessing_price); }

DESCRIBE(CnfBlessingPriceManager, Conf::AConf) {}

void CnfBlessingPriceManager::ParseServerConf(const std::string& bts) {
  cnf = std::make_shared<CnfBlessingPrice>();
  cnf->cnf_blessing_price = ReadRows<GodData>(DecodeRows(bts));
}

}  // namespace Conf
