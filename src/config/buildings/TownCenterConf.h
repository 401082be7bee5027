#pragma once

#include "config/buildings/BuildingConf.h"

namespace Conf {

struct ArchConf : BuildingConf {
  DESCRIBED(ArchConf)
};

struct ArchSculptureConf : BuildingConf {
  DESCRIBED(ArchSculptureConf)
};

struct ArchUpgradeConf : BuildingUpgradeConf {
  DESCRIBED(ArchUpgradeConf)
};

struct DefensePostConf : BuildingConf {
  DESCRIBED(DefensePostConf)
};

struct DungeonCastleConf : BuildingConf {
  DESCRIBED(DungeonCastleConf)
};

struct DungeonHeroRallyConf : BuildingConf {
  DESCRIBED(DungeonHeroRallyConf)
};

struct EmpireCastleConf : BuildingConf {
  DESCRIBED(EmpireCastleConf)
};

struct EmpireCastleUpgradeConf : BuildingUpgradeConf {
  DESCRIBED(EmpireCastleUpgradeConf)
};

struct HutConf : BuildingConf {
  DESCRIBED(HutConf)
};

struct ObstacleConf : BuildingConf {
  DESCRIBED(ObstacleConf)
};

struct RallyPointConf : BuildingConf {
  DESCRIBED(RallyPointConf)
};

struct SmithyConf : BuildingConf {
  DESCRIBED(SmithyConf)
};

struct SmithyTempleConf : BuildingConf {
  DESCRIBED(SmithyTempleConf)
};

struct TombstoneConf : BuildingConf {
  DESCRIBED(TombstoneConf)
};

struct TownCenterConf : BuildingConf {
  DESCRIBED(TownCenterConf)
};

struct TownCenterUpgradeConf : BuildingUpgradeConf {
  DESCRIBED(TownCenterUpgradeConf)
};

struct VipShipConf : BuildingConf {
  DESCRIBED(VipShipConf)
};

struct WallConf : BuildingConf {
  DESCRIBED(WallConf)
};

}  // namespace Conf
