#include "pets/BattleBuffData.h"

namespace QuvData {

DESCRIBE(BattleBuffData) {}

}  // namespace QuvData
