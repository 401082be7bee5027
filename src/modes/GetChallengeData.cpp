#include "modes/GetChallengeData.h"

namespace EmpireChallengeEvents {

DESCRIBE(GetChallengeData, CommonSnsEvent) {}

DESCRIBE(PurchaseChallenge, CommonSnsEvent) {}

DESCRIBE(UpdateResult, CommonSnsEvent) {}

}  // namespace EmpireChallengeEvents
