#include "pets/ForgetFogBuffData.h"

namespace QuvData {

DESCRIBE(ForgetFogBuffData, BattleBuffData) {}

DESCRIBE(LockBuffData, BattleBuffData) {}

}  // namespace QuvData
