/*
 * Lists the fields of the pricing rows by name, so that table columns can fill them; a derived row
 * names its base and lists only the fields it adds.
 */
#include "config/modes/FormulaConf.h"

namespace Conf {

DESCRIBE_ENUM(FormulaSk) { MEMBERS(None, Time, Res, Iron); }

DESCRIBE(FormulaBaseConf) { FIELDS(enable, category); }

DESCRIBE(SlopeConf, FormulaBaseConf) { FIELDS(mass, amount, factor, main_coefficient); }

DESCRIBE(PowerConf, SlopeConf) { FIELDS(factor1, div1, amount2, factor2, div2, rmMass); }

DESCRIBE(IronToDiamondConf) { FIELDS(baseIron, baseDiamond, main_coefficient); }

DESCRIBE(IronConf) { FIELDS(maxDiamondValueT, ironToDiamondDefs); }

DESCRIBE(TownCenterResConf) { FIELDS(town_level, coefficient); }

}  // namespace Conf
