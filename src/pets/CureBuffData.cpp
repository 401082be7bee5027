#include "pets/CureBuffData.h"

namespace QuvData {

DESCRIBE(CureBuffData, BattleBuffData) {}

DESCRIBE(CureOfRainBuffData, BattleBuffData) {}

}  // namespace QuvData
