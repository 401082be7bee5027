#include "config/modes/BleesingConfigManager.h"

namespace Conf {

DESCRIBE(BleesingConfigManager::BlessingVipData) { FIELDS(VIP_LV, time, enable_vip_bless); }

DESCRIBE(BleesingConfigManager, Conf::AConf) {}

void BleesingConfigManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<BlessingData> BleesingConfigManager::GetHoroscopeData(const std::string& /*id*/) {
  NOT_BUILT();
}

std::shared_ptr<BlessingExpData> BleesingConfigManager::GetExpData(int /*quality*/) { NOT_BUILT(); }

Rows<BlessingCategoryData> BleesingConfigManager::GetCategoryDatas(
    const std::string& /*category*/) {
  NOT_BUILT();
}

std::shared_ptr<BleesingConfigManager::BlessingVipData> BleesingConfigManager::GetVipData(
    int /*vip*/) {
  NOT_BUILT();
}

std::string BleesingConfigManager::GetVipTimes(int /*vip*/) { NOT_BUILT(); }

DESCRIBE(BleesingConfigManager::CnfBlessing) {
  FIELDS(cnf_blessing, cnf_blessing_category, cnf_blessing_exp, cnf_blessing_price,
         cnf_blessing_vip);
}

}  // namespace Conf
