// What the table says of a kind of building: one row for the kind, one for each of its levels. Each
// kind has classes of its own, which the other headers of this folder derive from these.
#pragma once

#include "config/buildings/ProType.h"
#include "config/core/Levels.h"
#include "game/objects/QELObjectID.h"
#include "game/player/Resource.h"

namespace Conf {

struct BuildingConf {
  static constexpr const char* Separators = "|";

  QELObjectID id = ID_None;
  std::string name;     // a text key
  float uiYOffset = 0;  // height of what is shown above the building
  Resource buildResource = RESOURCE_Gold;
  int buildingWidth = 0, buildingHeight = 0;  // in cells
  int colliderWidth = 0, colliderHeight = 0, colliderCenterX = 0, colliderCenterY = 0;
  int destoryRate = 1;
  ProType proType = ProType::None;

  virtual ~BuildingConf() = default;
  // From a list of ids, by name or number.
  static std::vector<QELObjectID> SplitIds(const std::string& text);
  DESCRIBED(BuildingConf)
};

// Row L holds the building at level L and the price of its next level. Row 0 is the building that
// does not stand yet.
struct BuildingUpgradeConf {
  int townCenterLevel = 0;  // needed for the next level
  int hitPoints = 0;
  int buildCost = 0;
  int buildTimeDay = 0, buildTimeHour = 0, buildTimeMinute = 0, buildTimeSecond = 0;

  virtual ~BuildingUpgradeConf() = default;
  DESCRIBED(BuildingUpgradeConf)
};

}  // namespace Conf
