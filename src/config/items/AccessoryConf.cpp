#include "config/items/AccessoryConf.h"

namespace Conf {

DESCRIBE_ENUM(AccessorySK) { MEMBERS(); }

DESCRIBE(AccessoryConf, ItemConfig) {}

DESCRIBE(BuildAccTimeConf, AccessoryConf) {}

DESCRIBE(DefenseItemConf, AccessoryConf) {}

DESCRIBE(EmpireConf, AccessoryConf) {}

DESCRIBE(HeroMedicationConf, AccessoryConf) {}

DESCRIBE(RecruitConf, AccessoryConf) {}

DESCRIBE(WallRuneAcconf, AccessoryConf) {}

}  // namespace Conf
