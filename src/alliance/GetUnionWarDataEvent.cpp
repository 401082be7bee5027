#include "alliance/GetUnionWarDataEvent.h"

namespace EWar {

DESCRIBE(EWarBattleHistoryEvent, ZVSnsEvent) {}

DESCRIBE(EWarGetFreeDataEvent, ZVSnsEvent) {}

DESCRIBE(EWarGetWarRecordEvent, ZVSnsEvent) {}

}  // namespace EWar

DESCRIBE(EWarGetMapDataEvent, ZVSnsEvent) {}

DESCRIBE(GetUnionWarDataEvent, ZVSnsEvent) {}

DESCRIBE(UnionBattleChallengeEvent, ZVSnsEvent) {}

DESCRIBE(UnionGetJoinMembersEvent, ZVSnsEvent) {}

DESCRIBE(UnionWarSignupEvent, ZVSnsEvent) {}
