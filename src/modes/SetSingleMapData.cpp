#include "modes/SetSingleMapData.h"

namespace SinglePlayEvents {

DESCRIBE(SetSingleMapData, ZVSnsEvent) {}

DESCRIBE(SetSingleMapData_RspServerData) {}

}  // namespace SinglePlayEvents
