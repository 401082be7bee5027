#include "config/modes/CnfBlessingManager.h"

namespace Conf {

DESCRIBE(CnfBlessing) {}

DESCRIBE(CnfBlessingCategory) {}

DESCRIBE(CnfBlessingCategoryManager, Conf::AConf) {}

DESCRIBE(CnfBlessingExp) {}

DESCRIBE(CnfBlessingExpManager, Conf::AConf) {}

DESCRIBE(CnfBlessingManager, Conf::AConf) {}

DESCRIBE(CnfBlessingPrice) {}

DESCRIBE(CnfBlessingPriceManager, Conf::AConf) {}

}  // namespace Conf
