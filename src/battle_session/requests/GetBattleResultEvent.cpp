#include "battle_session/requests/GetBattleResultEvent.h"

DESCRIBE(CheckWorldBattleRewardEvent, ZVSnsEvent) {}

DESCRIBE(GetArchDailyAwardEvent, ZVSnsEvent) {}

DESCRIBE(GetBattleIdsEvent, ZVSnsEvent) {}

DESCRIBE(GetBattleResultEvent, ZVSnsEvent) {}

DESCRIBE(GetBattleRoleVarEvent, ZVSnsEvent) {}

DESCRIBE(GetEWarBattleMapEvent, ZVSnsEvent) {}

DESCRIBE(GetFastBattleLogEvent, ZVSnsEvent) {}
