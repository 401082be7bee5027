#pragma once

#include "engine/store/DataAsset.h"

struct FormulaAssets : DataAsset {
  DESCRIBED(FormulaAssets)
};

struct IronDef {
  DESCRIBED(IronDef)
};

struct IronToDiamondDef {
  DESCRIBED(IronToDiamondDef)
};

struct PowerDef {
  DESCRIBED(PowerDef)
};

struct SlopeDef {
  DESCRIBED(SlopeDef)
};
