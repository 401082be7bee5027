#include "battle_session/replay/BattleLogData.h"

DESCRIBE(BattleLogData) {}

DESCRIBE(FastBattleLogData) {}
