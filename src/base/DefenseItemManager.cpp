#include "base/DefenseItemManager.h"

namespace QuvData {

DESCRIBE(DefenseItemManager) {}

}  // namespace QuvData
