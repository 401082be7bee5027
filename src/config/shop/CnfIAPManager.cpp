#include "config/shop/CnfIAPManager.h"

namespace Conf {

DESCRIBE(CnfCustomIAP) { FIELDS(cnf_iap); }

DESCRIBE(CnfIAPManager, Conf::AConf) {}

void CnfIAPManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<CustomIAPData> CnfIAPManager::GetData(int /*mode*/) { NOT_BUILT(); }

}  // namespace Conf
