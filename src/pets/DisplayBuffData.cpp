#include "pets/DisplayBuffData.h"

namespace QuvData {

DESCRIBE(DisplayBuffData, BattleBuffData) {}

DESCRIBE(InterruptBuffData, BattleBuffData) {}

}  // namespace QuvData
