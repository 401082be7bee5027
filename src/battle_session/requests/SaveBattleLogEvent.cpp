#include "battle_session/requests/SaveBattleLogEvent.h"

DESCRIBE(SaveBattleLogEvent, ZVSnsEvent) {}

DESCRIBE(EWarSaveBattleLogEvent, SaveBattleLogEvent) {}

DESCRIBE(GetBattleLogEvent, ZVSnsEvent) {}
