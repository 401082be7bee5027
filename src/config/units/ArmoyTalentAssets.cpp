/*
 * Looks up talent rates and level values in tables loaded as an asset. The getters find a row by
 * object id, and those for a level then go through valueOf; an id without a row yields 0.
 */
#include "config/units/ArmoyTalentAssets.h"

#include "boot/start/GameDataLoader.h"

DESCRIBE(GeninusFactorUpgrade) { FIELDS(value); }

DESCRIBE(GeninusFactor) { FIELDS(id, values, rate); }

DESCRIBE(HouseSpaceFactor) { FIELDS(houseSpace, rate); }

DESCRIBE(ArmoyTalentAssets, DataAsset) {
  FIELDS(towerTalents, armyTalents, houseSpaceFactor, wallAvgRatio, wallNumRation, heroHpRate);
}

Ref<ArmoyTalentAssets> ArmoyTalentAssets::Instance() {
  return GameDataLoader::Load<ArmoyTalentAssets>(RES_NAME);
}

// Where an id occurs twice, the first row wins. The pointer leads into the given array, so it
// holds only while that array is unchanged.
const GeninusFactor* ArmoyTalentAssets::GetFactor(const Array<GeninusFactor>& factors,
                                                  QELObjectID id) {
  const auto found = std::find_if(factors.begin(), factors.end(),
                                  [id](const GeninusFactor& factor) { return factor.id == id; });
  return found == factors.end() ? nullptr : found;
}

namespace {

// Levels count from 1 and stop at the last entry: with 5 values, level 9 reads index 4, and level
// 0 gives 0.
float valueOf(const GeninusFactor* factor, int level) {
  if (!factor || factor->values.size() == 0 || level < 1) return 0;
  return factor->values[std::min(level, factor->values.size()) - 1].value;
}

}  // namespace

float ArmoyTalentAssets::GetTowerRate(QELObjectID id) const {
  const GeninusFactor* factor = GetTowerFactor(id);
  return factor ? factor->rate : 0;
}

float ArmoyTalentAssets::GetTowerValue(QELObjectID id, int level) const {
  return valueOf(GetTowerFactor(id), level);
}

float ArmoyTalentAssets::GetArmyValue(QELObjectID id, int level) const {
  return valueOf(GetFactor(armyTalents, id), level);
}
