#include "battle_session/requests/EndBattleEvent.h"

DESCRIBE(EndBattleEvent, ZVSnsEvent) {}

DESCRIBE(EWarEndBattleEvent, EndBattleEvent) {}

DESCRIBE(SaveBattleMapEvent, ZVSnsEvent) {}

DESCRIBE(EWarSaveBattleMapEvent, SaveBattleMapEvent) {}

DESCRIBE(SetBeAttackedShieldEvent, ZVSnsEvent) {}

DESCRIBE(EWarSetBeAttackedShieldEvent, SetBeAttackedShieldEvent) {}
