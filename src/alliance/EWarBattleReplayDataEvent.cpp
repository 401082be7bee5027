#include "alliance/EWarBattleReplayDataEvent.h"

DESCRIBE(EWarBattleReplayDataEvent, ZVSnsEvent) {}

DESCRIBE(EWarBattleReplayDataEvent::ResultData) {}
