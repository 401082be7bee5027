#include "config/modes/FormulaConfManager.h"

namespace Conf {

DESCRIBE_ENUM(FormulaSk) { MEMBERS(None, Time, Res, Iron); }

DESCRIBE(FormulaBaseConf) {}

DESCRIBE(FormulaConfManager, Conf::AConf) {}

DESCRIBE(IronConf) {}

DESCRIBE(IronToDiamondConf) {}

DESCRIBE(SlopeConf, FormulaBaseConf) {}

DESCRIBE(PowerConf, SlopeConf) {}

DESCRIBE(TownCenterResConf) {}

}  // namespace Conf
