#include "modes/UpdateLevelData.h"

namespace SinglePlayEvents {

DESCRIBE(UpdateLevelData, CommonSnsEvent) {}

}  // namespace SinglePlayEvents
