#include "config/units/ArmoyTalentAssets.h"

DESCRIBE(ArmoyTalentAssets, DataAsset) {}

DESCRIBE(GeninusFactor) {}

DESCRIBE(GeninusFactorUpgrade) {}

DESCRIBE(HouseSpaceFactor) {}
