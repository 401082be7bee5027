#include "config/buildings/DecorationNaturalConfManager.h"

namespace Conf {

DESCRIBE_ENUM(NaturalSk) { MEMBERS(); }

DESCRIBE(DecorationConf, BuildingConf) {}

DESCRIBE(DecorationNaturalConfManager, Conf::AConf) {}

DESCRIBE(NaturalBaseConf) {}

DESCRIBE(NaturalConf, NaturalBaseConf) {}

DESCRIBE(RespawnConf, NaturalBaseConf) {}

DESCRIBE(RespawnData) {}

}  // namespace Conf
