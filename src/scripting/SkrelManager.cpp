#include "scripting/SkrelManager.h"

namespace SkrelFramework {

DESCRIBE(SkrelManager, Component) {}

}  // namespace SkrelFramework
