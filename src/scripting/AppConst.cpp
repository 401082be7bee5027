#include "scripting/AppConst.h"

namespace SkrelFramework {

DESCRIBE(AppConst) {}

}  // namespace SkrelFramework
