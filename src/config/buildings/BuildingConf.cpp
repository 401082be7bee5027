#include "config/buildings/BuildingConf.h"

namespace Conf {

DESCRIBE(BuildingConf) {
  FIELDS(id, name, uiYOffset, buildResource, buildingWidth, buildingHeight, colliderWidth,
         colliderHeight, colliderCenterX, colliderCenterY, destoryRate, proType);
}

std::vector<QELObjectID> BuildingConf::SplitIds(const std::string& /*text*/) { NOT_BUILT(); }

DESCRIBE(BuildingUpgradeConf) {
  FIELDS(townCenterLevel, hitPoints, buildCost, buildTimeDay, buildTimeHour, buildTimeMinute,
         buildTimeSecond);
}

}  // namespace Conf
