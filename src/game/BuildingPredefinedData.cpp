#include "game/BuildingPredefinedData.h"

DESCRIBE(BuildingBasePredefinedData) {}

DESCRIBE(AlchemyPredefinedData, BuildingBasePredefinedData) {}

DESCRIBE(BuildingUpgradePredefinedData) {}

DESCRIBE(AlchemyUpgradePredefinedData, BuildingUpgradePredefinedData) {}

DESCRIBE(BarrackPredefinedData, BuildingBasePredefinedData) {}

DESCRIBE(BarrackUpgradePredefinedData, BuildingUpgradePredefinedData) {}

DESCRIBE(BuildingPredefinedData, DataAsset) {}

DESCRIBE(DarkOilPredefinedData, BuildingBasePredefinedData) {}

DESCRIBE(DarkOilUpgradePredefinedData, BuildingUpgradePredefinedData) {}

DESCRIBE(HutPredefinedData, BuildingBasePredefinedData) {}

DESCRIBE(HutUpgradePredefinedData, BuildingUpgradePredefinedData) {}

DESCRIBE(ShrinePredefinedData, BuildingBasePredefinedData) {}

DESCRIBE(ShrineUpgradePredefinedData, BuildingUpgradePredefinedData) {}

DESCRIBE(SmithyPredefinedData, BuildingBasePredefinedData) {}

DESCRIBE(SmithypgradePredefinedData, BuildingUpgradePredefinedData) {}

DESCRIBE(StoragePredefinedData, BuildingBasePredefinedData) {}

DESCRIBE(StorageUpgradePredefinedData, BuildingUpgradePredefinedData) {}

DESCRIBE(TownCenterPredefinedData, BuildingBasePredefinedData) {}

DESCRIBE(TownCenterUpgradePredefinedData, BuildingUpgradePredefinedData) {}

DESCRIBE(VaultPredefinedData, BuildingBasePredefinedData) {}

DESCRIBE(VaultpgradePredefinedData, BuildingUpgradePredefinedData) {}

DESCRIBE(WallPredefinedData, BuildingBasePredefinedData) {}
