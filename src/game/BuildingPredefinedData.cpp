/*
 * Describes the fixed data of buildings as two parallel families. One derives from
 * BuildingBasePredefinedData and tells what a building is; the other derives from
 * BuildingUpgradePredefinedData and tells what an upgrade costs, needs and gives.
 * BuildingPredefinedData is the asset that gathers the buildings, and its getters hand them out by
 * object id as pointers to the base types.
 */
#include "game/BuildingPredefinedData.h"

DESCRIBE(BuildingUpgradePredefinedData) {
  // The build time is split over day, hour, minute and second fields, so a reader of the length
  // has to take in all four.
  FIELDS(buildTimeMinute, buildTimeSecond, townCenterLevel, hitPoints, buildCost, buildTimeDay,
         buildTimeHour);
}

DESCRIBE(BuildingBasePredefinedData) {
  // The lot and the collider have separate sizes, so a change to one does not carry over to the
  // other.
  FIELDS(id, name, uiYOffset, buildResource, buildingWidth, buildingHeight, colliderWidth,
         colliderHeight, colliderCenterX, colliderCenterY, destoryRate, proType);
}

DESCRIBE(TownCenterUpgradePredefinedData, BuildingUpgradePredefinedData) {
  // Has separate limits for gold and food, where a storage or a vault has the single m_maxStored.
  FIELDS(m_maxStoredGold, m_maxStoredFood);
}

// The upgradeData field is listed by the derived types and not by the base, so code that holds a
// base pointer cannot reach it without a cast.
DESCRIBE(TownCenterPredefinedData, BuildingBasePredefinedData) { FIELDS(upgradeData); }

// Adds no fields, so a hut's upgrade consists of what the base describes.
DESCRIBE(HutUpgradePredefinedData, BuildingUpgradePredefinedData) {}

DESCRIBE(HutPredefinedData, BuildingBasePredefinedData) { FIELDS(gemNeed, upgradeData); }

DESCRIBE(BarrackUpgradePredefinedData, BuildingUpgradePredefinedData) { FIELDS(m_unitProduction); }

DESCRIBE(BarrackPredefinedData, BuildingBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(DarkOilUpgradePredefinedData, BuildingUpgradePredefinedData) { FIELDS(m_unitProduction); }

DESCRIBE(DarkOilPredefinedData, BuildingBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(StorageUpgradePredefinedData, BuildingUpgradePredefinedData) { FIELDS(m_maxStored); }

DESCRIBE(StoragePredefinedData, BuildingBasePredefinedData) {
  FIELDS(storageResource, upgradeData);
}

DESCRIBE(VaultpgradePredefinedData, BuildingUpgradePredefinedData) { FIELDS(m_maxStored); }

DESCRIBE(VaultPredefinedData, BuildingBasePredefinedData) {
  FIELDS(storageResource, m_returnRate, upgradeData);
}

DESCRIBE(ShrineUpgradePredefinedData, BuildingUpgradePredefinedData) {}

DESCRIBE(ShrinePredefinedData, BuildingBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(SmithypgradePredefinedData, BuildingUpgradePredefinedData) {}

DESCRIBE(SmithyPredefinedData, BuildingBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(AlchemyUpgradePredefinedData, BuildingUpgradePredefinedData) { FIELDS(m_housingSpace); }

DESCRIBE(AlchemyPredefinedData, BuildingBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(WallPredefinedData, BuildingBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(CollectorPredefinedData, BuildingBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(MilitaryCampPredefinedData, BuildingBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(LaboratoryPredefinedData, BuildingBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(BuildingPredefinedData, DataAsset) {
  // The trapper and the bombs come in pairs, a field for the thing itself and one of the same name
  // ending in Time.
  FIELDS(townCenter, goldMine, goldStorage, farm, barn, barrack, militaryCamp, archerTower, wall,
         empireCastle, laboratory, fireBombard, hut, ballistaTower, jupiterStatue, vulcanStatue,
         antiAirTower, shrine, trapper, trapperTime, bomb, bombTime, bigBomb, bigBombTime,
         goldenBomb, goldenBombTime, fireworkBomb, fireworkBombTime, gFireworkBomb,
         gFireworkBombTime, gemBox, rallyPoint, smithy, vault, arch, alchemy, ship, darkOil,
         ironStorage, hellTower, guardianEagle);
}

// The result is typed as the base; for fields such as gemNeed the caller has to cast it down to
// the derived type.
std::shared_ptr<BuildingBasePredefinedData> BuildingPredefinedData::GetData(int /*objectID*/) {
  NOT_BUILT();
}

std::shared_ptr<BuildingUpgradePredefinedData> BuildingPredefinedData::GetUpgradeData(
    int /*objectID*/, int /*level*/) {
  NOT_BUILT();
}

int BuildingPredefinedData::GetMaxLevel(int /*objectID*/) const { NOT_BUILT(); }

// The dictionary itself is read-only to the caller, but the objects its pointers lead to are not
// const and are shared.
const Dictionary<int, std::shared_ptr<BuildingBasePredefinedData>>&
BuildingPredefinedData::BuildDict() {
  NOT_BUILT();
}

void BuildingPredefinedData::refresh() { NOT_BUILT(); }
