#include "alliance/RequestBaseStatus.h"

namespace EWarEvent {

DESCRIBE(BuyAttackChance, CommonSnsEvent) {}

DESCRIBE(RequestBaseStatus, CommonSnsEvent) {}

DESCRIBE(RequestChallengeEmpireList, CommonSnsEvent) {}

DESCRIBE(RequestDetailStatus, CommonSnsEvent) {}

DESCRIBE(StartWar, CommonSnsEvent) {}

}  // namespace EWarEvent
