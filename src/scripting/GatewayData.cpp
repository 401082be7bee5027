#include "scripting/GatewayData.h"

namespace SkrelFramework {

DESCRIBE(GatewayData) {}

}  // namespace SkrelFramework
