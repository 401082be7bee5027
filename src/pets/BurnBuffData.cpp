#include "pets/BurnBuffData.h"

namespace QuvData {

DESCRIBE(BurnBuffData, BattleBuffData) {}

DESCRIBE(WorryBuffData, BattleBuffData) {}

}  // namespace QuvData
