#include "scripting/SkrelBehaviour.h"

namespace SkrelFramework {

DESCRIBE(SkrelBehaviour, Component) {}

}  // namespace SkrelFramework
