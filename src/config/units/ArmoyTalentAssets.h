// Talent values as the program brings them along. The game asks only whether a kind of building has
// one; the rest serves the developers' calculator.
#pragma once

#include "engine/store/DataAsset.h"
#include "game/objects/QELObjectID.h"

struct GeninusFactorUpgrade {
  int value = 0;
  DESCRIBED(GeninusFactorUpgrade)
};

struct GeninusFactor {
  QELObjectID id = AID_Titan;
  Array<GeninusFactorUpgrade> values;  // from level 1 on
  float rate = 0;
  DESCRIBED(GeninusFactor)
};

struct HouseSpaceFactor {
  int houseSpace = 0;
  float rate = 0;
  DESCRIBED(HouseSpaceFactor)
};

struct ArmoyTalentAssets : DataAsset {
  static constexpr const char* RES_NAME = "ArmoyTalentAssets";

  Array<GeninusFactor> towerTalents;
  Array<GeninusFactor> armyTalents;
  Array<HouseSpaceFactor> houseSpaceFactor;
  float wallAvgRatio = 300;
  float wallNumRation = 0.1f;
  float heroHpRate = 80;

  static Ref<ArmoyTalentAssets> Instance();
  const GeninusFactor* GetTowerFactor(QELObjectID id) const { return GetFactor(towerTalents, id); }
  static const GeninusFactor* GetFactor(const Array<GeninusFactor>& factors, QELObjectID id);
  float GetTowerRate(QELObjectID id) const;
  float GetTowerValue(QELObjectID id, int level) const;
  float GetArmyValue(QELObjectID id, int level) const;
  DESCRIBED(ArmoyTalentAssets)
};
