#include "base/ApplyDefenseItemEvent.h"

namespace QuvData {

DESCRIBE(ApplyDefenseItemEvent, ZVSnsEvent) {}

DESCRIBE(RemoveDefenseItemEvent, ZVSnsEvent) {}

DESCRIBE(RepairDefenseItemsEvent, ZVSnsEvent) {}

DESCRIBE(SendDefenseProductiveEvent, ZVSnsEvent) {}

DESCRIBE(ServerDefenseItemData, BaseServerData) {}

DESCRIBE(ServerDefenseProductiveData, BaseServerData) {}

}  // namespace QuvData
