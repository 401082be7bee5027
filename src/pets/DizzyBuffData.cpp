#include "pets/DizzyBuffData.h"

namespace QuvData {

DESCRIBE(DizzyBuffData, BattleBuffData) {}

}  // namespace QuvData
