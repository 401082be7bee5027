#include "config/items/ItemLimitedConfManager.h"

namespace Conf {

DESCRIBE(ItemLimitedConfManager, Conf::AConf) {}

void ItemLimitedConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

void ItemLimitedConfManager::OnLoadAssetsComplete() { NOT_BUILT(); }

void ItemLimitedConfManager::InitPlayerData() { NOT_BUILT(); }

}  // namespace Conf
