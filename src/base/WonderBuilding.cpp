#include "base/WonderBuilding.h"

namespace QuvLua {

DESCRIBE(WonderBuilding, QELBuilding, Gof::IQelObserver) {}

}  // namespace QuvLua
