#include "config/units/ArmoyTalentAssets.h"

DESCRIBE(GeninusFactorUpgrade) { FIELDS(value); }

DESCRIBE(GeninusFactor) { FIELDS(id, values, rate); }

DESCRIBE(HouseSpaceFactor) { FIELDS(houseSpace, rate); }

DESCRIBE(ArmoyTalentAssets, DataAsset) {
  FIELDS(towerTalents, armyTalents, houseSpaceFactor, wallAvgRatio, wallNumRation, heroHpRate);
}

Ref<ArmoyTalentAssets> ArmoyTalentAssets::Instance() { NOT_BUILT(); }

const GeninusFactor* ArmoyTalentAssets::GetFactor(const Array<GeninusFactor>& /*factors*/,
                                                  QELObjectID /*id*/) {
  NOT_BUILT();
}

float ArmoyTalentAssets::GetTowerRate(QELObjectID /*id*/) const { NOT_BUILT(); }

float ArmoyTalentAssets::GetTowerValue(QELObjectID /*id*/, int /*level*/) const { NOT_BUILT(); }

float ArmoyTalentAssets::GetArmyValue(QELObjectID /*id*/, int /*level*/) const { NOT_BUILT(); }
