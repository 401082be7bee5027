#include "config/modes/FormulaAssets.h"

DESCRIBE(FormulaAssets, DataAsset) {}

DESCRIBE(IronDef) {}

DESCRIBE(IronToDiamondDef) {}

DESCRIBE(PowerDef) {}

DESCRIBE(SlopeDef) {}
