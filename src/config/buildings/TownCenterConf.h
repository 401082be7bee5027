// Buildings with little of their own: the town centre, huts, the castle, arches, posts.
#pragma once

#include "config/buildings/BuildingConf.h"

namespace Conf {

// Sets what the town centre stores at each level, apart from any other storage building.
struct TownCenterUpgradeConf : BuildingUpgradeConf {
  int maxStoredGold = 0, maxStoredFood = 0;  // in the town centre itself
  DESCRIBED(TownCenterUpgradeConf)
};

struct TownCenterConf : BuildingConf {
  LevelsFrom0<TownCenterUpgradeConf> upgradeData;
  DESCRIBED(TownCenterConf)
};

// The price depends on how many huts there are and not on a hut's level, so it is kept here and
// not in the upgrade rows.
struct HutConf : BuildingConf {
  std::string gemNeed;  // the prices of the first, second, ... hut
  LevelsFrom0<BuildingUpgradeConf> upgradeData;

  // Index 0 is the first hut: with 0, 500 and -1, the second costs 500 and the third cannot be
  // bought. Check for -1 before charging the price.
  const std::vector<int>& CnfGemNeed() const;  // -1 for a hut that is not for sale

 private:
  Parsed<std::vector<int>> mGemNeed;
  DESCRIBED(HutConf)
};

struct EmpireCastleUpgradeConf : BuildingUpgradeConf {
  int housingSpace = 0;
  DESCRIBED(EmpireCastleUpgradeConf)
};

// CreateRes and CreatePrice belong together: the first says in which resource the second is paid.
struct EmpireCastleConf : BuildingConf {
  float attackRange = 0;
  int requestInterval = 0;             // between two requests for troops
  Resource CreateRes = RESOURCE_Food;  // the price of founding an alliance
  int CreatePrice = 0;
  float StarPrice = 0;
  LevelsFrom0<EmpireCastleUpgradeConf> upgradeData;
  DESCRIBED(EmpireCastleConf)
};

// These two values exist only in the rows of ArchConf; ArchSculptureConf uses plain rows without
// them.
struct ArchUpgradeConf : BuildingUpgradeConf {
  int dailyReward = 0, heroHpBonus = 0;
  DESCRIBED(ArchUpgradeConf)
};

struct ArchConf : BuildingConf {
  LevelsFrom0<ArchUpgradeConf> upgradeData;
  DESCRIBED(ArchConf)
};

// A wall's levels need nothing beyond the common upgrade row. The field is still declared here,
// since its row type differs between buildings.
struct WallConf : BuildingConf {
  LevelsFrom0<BuildingUpgradeConf> upgradeData;
  DESCRIBED(WallConf)
};

struct SmithyConf : BuildingConf {
  LevelsFrom0<BuildingUpgradeConf> upgradeData;
  DESCRIBED(SmithyConf)
};

struct SmithyTempleConf : BuildingConf {
  LevelsFrom0<BuildingUpgradeConf> upgradeData;
  DESCRIBED(SmithyTempleConf)
};

struct VipShipConf : BuildingConf {
  LevelsFrom0<BuildingUpgradeConf> upgradeData;
  DESCRIBED(VipShipConf)
};

struct ArchSculptureConf : BuildingConf {
  LevelsFrom0<BuildingUpgradeConf> upgradeData;
  DESCRIBED(ArchSculptureConf)
};

// It has a range, but its rows are not DefenceUpgradeConf rows and so have no attackValue.
struct RallyPointConf : BuildingConf {
  float attackRange = 0;
  LevelsFrom0<BuildingUpgradeConf> upgradeData;
  DESCRIBED(RallyPointConf)
};

// Shares two range names with DefenceConf but none of its target or damage fields.
struct DefensePostConf : BuildingConf {
  float forbidRange = 0, attackRange = 0;
  LevelsFrom0<BuildingUpgradeConf> upgradeData;
  DESCRIBED(DefensePostConf)
};

struct DungeonCastleConf : BuildingConf {
  LevelsFrom0<BuildingUpgradeConf> upgradeData;
  float attackRange = 0;
  // A float that starts at 1, while the field of the same name in EmpireCastleConf is an int that
  // starts at 0.
  float requestInterval = 1;
  DESCRIBED(DungeonCastleConf)
};

struct DungeonHeroRallyConf : BuildingConf {
  LevelsFrom0<BuildingUpgradeConf> upgradeData;
  DESCRIBED(DungeonHeroRallyConf)
};

struct ObstacleConf : BuildingConf {
  LevelsFrom0<BuildingUpgradeConf> upgradeData;
  DESCRIBED(ObstacleConf)
};

// The only building in this group without upgradeData, so shared code must not expect that field
// in every one.
struct TombstoneConf : BuildingConf {
  DESCRIBED(TombstoneConf)
};

}  // namespace Conf
