#include "config/pets/PetDungeonConf.h"

namespace Conf {

DESCRIBE_ENUM(ChallengeMode) { MEMBERS(None, Normal, Master, Tutorial); }

DESCRIBE(PetDungeonConf) {}

}  // namespace Conf
