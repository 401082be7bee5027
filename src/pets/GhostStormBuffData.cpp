#include "pets/GhostStormBuffData.h"

namespace QuvData {

DESCRIBE(GhostStormBuffData, BattleBuffData) {}

}  // namespace QuvData
