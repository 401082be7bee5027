#include "config/modes/CnfBlessingManager.h"

namespace Conf {

DESCRIBE(CnfBlessing) { FIELDS(cnf_blessing); }

DESCRIBE(CnfBlessingManager, Conf::AConf) {}

void CnfBlessingManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<BlessingData> CnfBlessingManager::GetData(const std::string& /*id*/) {
  NOT_BUILT();
}

DESCRIBE(CnfBlessingCategory) { FIELDS(cnf_blessing_category); }

DESCRIBE(CnfBlessingCategoryManager, Conf::AConf) {}

void CnfBlessingCategoryManager::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) {
  NOT_BUILT();
}

void CnfBlessingCategoryManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

Rows<BlessingCategoryData> CnfBlessingCategoryManager::GetCategoryDatas(
    const std::string& /*category*/) {
  NOT_BUILT();
}

DESCRIBE(CnfBlessingExp) { FIELDS(cnf_blessing_exp); }

DESCRIBE(CnfBlessingExpManager, Conf::AConf) {}

void CnfBlessingExpManager::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) {
  NOT_BUILT();
}

void CnfBlessingExpManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<BlessingExpData> CnfBlessingExpManager::GetData(int /*quality*/) { NOT_BUILT(); }

DESCRIBE(CnfBlessingPrice) { FIELDS(cnf_blessing_price); }

DESCRIBE(CnfBlessingPriceManager, Conf::AConf) {}

void CnfBlessingPriceManager::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) {
  NOT_BUILT();
}

void CnfBlessingPriceManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

}  // namespace Conf
