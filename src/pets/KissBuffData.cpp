#include "pets/KissBuffData.h"

namespace QuvData {

DESCRIBE(KissBuffData, BattleBuffData) {}

}  // namespace QuvData
