/*
 * Describes the columns that the kinds of building share, and turns a text of ids into a list.
 */
#include "config/buildings/BuildingConf.h"

#include "ui/windows/QuvUIUtility.h"

namespace Conf {

DESCRIBE(BuildingConf) {
  FIELDS(id, name, uiYOffset, buildResource, buildingWidth, buildingHeight, colliderWidth,
         colliderHeight, colliderCenterX, colliderCenterY, destoryRate, proType);
}

std::vector<QELObjectID> BuildingConf::SplitIds(const std::string& text) {
  const auto ids = QuvUIUtility::ConvertServerStringToEnumArray<QELObjectID>(text);
  // A text that yields no array becomes an empty list, so callers can loop without a check.
  return ids ? *ids : std::vector<QELObjectID>();
}

DESCRIBE(BuildingUpgradeConf) {
  FIELDS(townCenterLevel, hitPoints, buildCost, buildTimeDay, buildTimeHour, buildTimeMinute,
         buildTimeSecond);
}

}  // namespace Conf
