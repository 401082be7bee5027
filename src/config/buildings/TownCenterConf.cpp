/*
 * Describes the table fields of buildings that add little to BuildingConf. Most of them list just
 * upgradeData, whose row type decides what a level can hold. The one method with logic turns the
 * hut prices from text into numbers.
 */
#include "config/buildings/TownCenterConf.h"

namespace Conf {

DESCRIBE(TownCenterUpgradeConf, BuildingUpgradeConf) { FIELDS(maxStoredGold, maxStoredFood); }

DESCRIBE(TownCenterConf, BuildingConf) { FIELDS(upgradeData); }

// gemNeed is read as text; the parsed mGemNeed is left out because CnfGemNeed derives it.
DESCRIBE(HutConf, BuildingConf) { FIELDS(gemNeed, upgradeData); }

// Parses on request, so gemNeed must be filled before the first call. The order of the text is
// kept, as the index stands for the hut.
const std::vector<int>& HutConf::CnfGemNeed() const {
  return mGemNeed.get([this] { return text::splitInts(gemNeed); });
}

DESCRIBE(EmpireCastleUpgradeConf, BuildingUpgradeConf) { FIELDS(housingSpace); }

DESCRIBE(EmpireCastleConf, BuildingConf) {
  FIELDS(attackRange, requestInterval, CreateRes, CreatePrice, StarPrice, upgradeData);
}

DESCRIBE(ArchUpgradeConf, BuildingUpgradeConf) { FIELDS(dailyReward, heroHpBonus); }

DESCRIBE(ArchConf, BuildingConf) { FIELDS(upgradeData); }

DESCRIBE(WallConf, BuildingConf) { FIELDS(upgradeData); }

DESCRIBE(SmithyConf, BuildingConf) { FIELDS(upgradeData); }

DESCRIBE(SmithyTempleConf, BuildingConf) { FIELDS(upgradeData); }

DESCRIBE(VipShipConf, BuildingConf) { FIELDS(upgradeData); }

DESCRIBE(ArchSculptureConf, BuildingConf) { FIELDS(upgradeData); }

DESCRIBE(RallyPointConf, BuildingConf) { FIELDS(attackRange, upgradeData); }

DESCRIBE(DefensePostConf, BuildingConf) { FIELDS(forbidRange, attackRange, upgradeData); }

DESCRIBE(DungeonCastleConf, BuildingConf) { FIELDS(upgradeData, attackRange, requestInterval); }

DESCRIBE(DungeonHeroRallyConf, BuildingConf) { FIELDS(upgradeData); }

DESCRIBE(ObstacleConf, BuildingConf) { FIELDS(upgradeData); }

// No upgradeData here, as the struct declares none.
DESCRIBE(TombstoneConf, BuildingConf) {}

}  // namespace Conf
