#include "config/shop/IAPConfManager.h"

namespace Conf {

DESCRIBE(IAPConfManager, Conf::AConf) {}

void IAPConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<IAPConfManager::StoreConf> IAPConfManager::GetConf(QELObjectID /*iid*/) {
  NOT_BUILT();
}

std::vector<std::string> IAPConfManager::StoreIds() { NOT_BUILT(); }

DESCRIBE(IAPConfManager::StoreConf) { FIELDS(treasure_id, iap_id, iap_type); }

}  // namespace Conf
