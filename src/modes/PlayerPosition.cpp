#include "modes/PlayerPosition.h"

namespace Championship {

DESCRIBE_ENUM(BattleResultSk) { MEMBERS(); }

DESCRIBE(PlayerPosition) {}

}  // namespace Championship
