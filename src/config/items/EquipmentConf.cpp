#include "config/items/EquipmentConf.h"

namespace Conf {

DESCRIBE_ENUM(cEquipSk) { MEMBERS(); }

DESCRIBE(EquipmentConf, ItemConfig) {}

DESCRIBE(ArtifactConf, EquipmentConf) {}

}  // namespace Conf
