// The older form of the price formulas, as the program would bring it along. No price reads it.
#pragma once

#include "engine/store/DataAsset.h"

struct SlopeDef {
  float mass = 0, amount = 0, factor = 0;
  DESCRIBED(SlopeDef)
};

struct PowerDef {
  SlopeDef preFactor;
  float factor1 = 0, div1 = 1;
  float amount2 = 0;
  float factor2 = 0, div2 = 1;
  float rmMass = 0;
  DESCRIBED(PowerDef)
};

struct IronToDiamondDef {
  int baseIron = 0, baseDiamond = 0;
  DESCRIBED(IronToDiamondDef)
};

struct IronDef {
  int maxDiamondValueT = 0;
  std::vector<IronToDiamondDef> ironToDiamondDefs;
  DESCRIBED(IronDef)
};

struct FormulaAssets : DataAsset {
  static constexpr const char* RES_NAME = "FormulaAssets";

  std::vector<SlopeDef> timeCoefficients;
  PowerDef resCoefficient;
  IronDef ironResCoefficient;

  static Ref<FormulaAssets> Instance();
  DESCRIBED(FormulaAssets)
};
