#include "base/WallRuneManager.h"

namespace QuvData {

DESCRIBE(IDefenseProductiveObserver) {}

DESCRIBE(WallRuneManager) {}

}  // namespace QuvData
