/*
 * Decodes a bundle of blessing tables into one CnfBlessing and answers lookups in it by id,
 * quality, category and VIP level. ParseServerConf replaces the whole set and Clear drops it. The
 * lookups do not call CheckLazyLoad, so without a parsed set they find nothing.
 */
#include "config/modes/BleesingConfigManager.h"

#include "config/core/TableFile.h"
#include "config/modes/BlessingData.h"

namespace Conf {

DESCRIBE(BleesingConfigManager::BlessingVipData) { FIELDS(VIP_LV, time, enable_vip_bless); }

DESCRIBE(BleesingConfigManager, Conf::AConf) {}

void BleesingConfigManager::ParseServerConf(const std::string& bts) {
  cnf = ReadLists<CnfBlessing>(DecodeTables(bts));
}

std::shared_ptr<BlessingData> BleesingConfigManager::GetHoroscopeData(const std::string& id) {
  return cnf ? Find<&BlessingData::ID>(cnf->cnf_blessing, id) : nullptr;
}

std::shared_ptr<BlessingExpData> BleesingConfigManager::GetExpData(int quality) {
  return cnf ? Find<&BlessingExpData::quality>(cnf->cnf_blessing_exp, quality) : nullptr;
}

Rows<BlessingCategoryData> BleesingConfigManager::GetCategoryDatas(const std::string& category) {
  // Erasing works on a copy of the list, so the table itself stays whole.
  Rows<BlessingCategoryData> rows = cnf ? cnf->cnf_blessing_category : Rows<BlessingCategoryData>();
  std::erase_if(rows, [&](const auto& row) { return row->Category != category; });
  return rows;
}

std::shared_ptr<BleesingConfigManager::BlessingVipData> BleesingConfigManager::GetVipData(int vip) {
  return cnf ? Find<&BlessingVipData::VIP_LV>(cnf->cnf_blessing_vip, vip) : nullptr;
}

std::string BleesingConfigManager::GetVipTimes(int vip) {
  // Levels above 13 share row 13 and get a mark: if its time is 20, VIP 13 gives "20" and VIP 15
  // gives "20 +".
  const std::shared_ptr<BlessingVipData> row = GetVipData(std::min(vip, maxVipTimes));
  if (!row) return "0";
  return std::to_string(row->time) + (vip > maxVipTimes ? " +" : "");
}

DESCRIBE(BleesingConfigManager::CnfBlessing) {
  FIELDS(cnf_blessing, cnf_blessing_category, cnf_blessing_exp, cnf_blessing_price,
         cnf_blessing_vip);
}

}  // namespace Conf
