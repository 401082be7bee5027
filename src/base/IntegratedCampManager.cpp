#include "base/IntegratedCampManager.h"

DESCRIBE(IntegratedCampData) {}

DESCRIBE(IntegratedServerManager) {}

namespace QuvData {

DESCRIBE(IntegratedCampManager) {}

}  // namespace QuvData
