#include "config/buildings/TownCenterConf.h"

namespace Conf {

DESCRIBE(ArchConf, BuildingConf) {}

DESCRIBE(ArchSculptureConf, BuildingConf) {}

DESCRIBE(ArchUpgradeConf, BuildingUpgradeConf) {}

DESCRIBE(DefensePostConf, BuildingConf) {}

DESCRIBE(DungeonCastleConf, BuildingConf) {}

DESCRIBE(DungeonHeroRallyConf, BuildingConf) {}

DESCRIBE(EmpireCastleConf, BuildingConf) {}

DESCRIBE(EmpireCastleUpgradeConf, BuildingUpgradeConf) {}

DESCRIBE(HutConf, BuildingConf) {}

DESCRIBE(ObstacleConf, BuildingConf) {}

DESCRIBE(RallyPointConf, BuildingConf) {}

DESCRIBE(SmithyConf, BuildingConf) {}

DESCRIBE(SmithyTempleConf, BuildingConf) {}

DESCRIBE(TombstoneConf, BuildingConf) {}

DESCRIBE(TownCenterConf, BuildingConf) {}

DESCRIBE(TownCenterUpgradeConf, BuildingUpgradeConf) {}

DESCRIBE(VipShipConf, BuildingConf) {}

DESCRIBE(WallConf, BuildingConf) {}

}  // namespace Conf
