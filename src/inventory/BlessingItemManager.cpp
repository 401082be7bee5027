#include "inventory/BlessingItemManager.h"

DESCRIBE_ENUM(BlessingItemManager_ItemPlace) {
  MEMBERS(OnUI, InBag, InHero, InArmy, InBuilding, Other);
}

DESCRIBE(BlessToBag) {}

DESCRIBE(BlessingItemManager) {}

DESCRIBE(BlessingItemManager_BlessingSettingConf) {}

DESCRIBE(BlessingItemManager_BuildingIgnoreConf) {}

DESCRIBE(BlessingSwith) {}
