#include "base/UpgradeWallRuneEvent.h"

namespace QuvData {

DESCRIBE(GetWallRuneShopDataEvent, ZVSnsEvent) {}

DESCRIBE(UpgradeWallRuneEvent, ZVSnsEvent) {}

DESCRIBE(UpgradeWallRuneEvent::ServerData) {}

}  // namespace QuvData
