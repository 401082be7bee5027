/*
 * Lists the fields of the formula types for reflection and loads the asset by its resource name.
 * Nothing is kept here, so each call of Instance asks GameDataLoader again.
 */
#include "config/modes/FormulaAssets.h"

#include "boot/start/GameDataLoader.h"

DESCRIBE(SlopeDef) { FIELDS(mass, amount, factor); }

DESCRIBE(PowerDef) { FIELDS(preFactor, factor1, div1, amount2, factor2, div2, rmMass); }

DESCRIBE(IronToDiamondDef) { FIELDS(baseIron, baseDiamond); }

DESCRIBE(IronDef) { FIELDS(maxDiamondValueT, ironToDiamondDefs); }

DESCRIBE(FormulaAssets, DataAsset) { FIELDS(timeCoefficients, resCoefficient, ironResCoefficient); }

Ref<FormulaAssets> FormulaAssets::Instance() {
  return GameDataLoader::Load<FormulaAssets>(RES_NAME);
}
