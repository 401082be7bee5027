#include "config/shop/NewShopConfManager.h"

namespace Conf {

DESCRIBE(NewShopConfManager, Conf::AConf) {}

DESCRIBE(NewShopConfManager::InappEvent, ZVSnsEvent) {}

DESCRIBE(NewShopConfManager::RedPacketServerData) {}

DESCRIBE(NewShopConfManager_RedPacketSettingConf) {}

}  // namespace Conf
