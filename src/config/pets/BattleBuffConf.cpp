#include "config/pets/BattleBuffConf.h"

namespace Conf {

DESCRIBE_ENUM(BuffStyleSk) { MEMBERS(None, Once, Loop); }

DESCRIBE(BattleBuffConf) {}

}  // namespace Conf
