#include "modes/SetEmpireChallengeData.h"

namespace SinglePlayEvents {

DESCRIBE(SetEmpireChallengeData, SetSingleMapData) {}

DESCRIBE(SetEmpireChallengeData::EPRspServerData, SetSingleMapData_RspServerData) {}

}  // namespace SinglePlayEvents
