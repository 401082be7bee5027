#include "battle_session/requests/SearchOpponentEvent.h"

DESCRIBE(AttackAppointPlayerEvent, ZVSnsEvent) {}

DESCRIBE(SearchOpponentEvent, ZVSnsEvent) {}

DESCRIBE(SearchOpponentEvent_ChestAward) {}

DESCRIBE(SearchOpponentEvent_MedalAward) {}

DESCRIBE(SearchOpponentV2) {}
