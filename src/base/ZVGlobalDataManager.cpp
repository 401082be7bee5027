#include "base/ZVGlobalDataManager.h"

namespace QuvData {

DESCRIBE(ZVGlobalDataManager) {}

}  // namespace QuvData
