#include "config/core/ServerAssetsManager.h"

namespace Conf {

DESCRIBE(ServerAssetsManager, Conf::AConf) {}

DESCRIBE(ServerAssetsManager::FileAssets) {}

}  // namespace Conf
