#include "pets/CharmBuffData.h"

namespace QuvData {

DESCRIBE(CharmBuffData, BattleBuffData) {}

DESCRIBE(StealthBuffData, BattleBuffData) {}

}  // namespace QuvData
