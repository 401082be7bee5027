#include "config/pets/PetConf.h"

namespace Conf {

DESCRIBE_ENUM(PetAttackType) { MEMBERS(None, Physic, Magic); }

DESCRIBE_ENUM(StanceSk) { MEMBERS(); }

DESCRIBE(PetConf, AvatarConf) {}

DESCRIBE(PetUpgradeConf) {}

}  // namespace Conf
