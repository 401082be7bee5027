/*
 * Describes the rows for enhancing and finds a quality's row by level.
 */
#include "config/items/NewQualityConf.h"

namespace Conf {

DESCRIBE(NewQualityUpgradeConf) {
  FIELDS(level, enhance_rate, enhance_required_res_type, enhance_required_res_num);
}

DESCRIBE(NewQualityConf) { FIELDS(name, max_level, quality, upgradeDatas); }

std::shared_ptr<NewQualityUpgradeConf> NewQualityConf::GetUpConf(int level) const {
  // The fallback is the last row as the list stands, so it is the highest level only after Sort.
  return RowOrLast(upgradeDatas, &NewQualityUpgradeConf::level, level);
}

void NewQualityConf::Sort() { SortByLevel(upgradeDatas); }

DESCRIBE_ENUM(EnhanceType) { MEMBERS(normal, artifact); }

DESCRIBE(NewEnhanceRate) { FIELDS(type, level, rate); }

}  // namespace Conf
