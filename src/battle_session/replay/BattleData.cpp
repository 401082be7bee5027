#include "battle_session/replay/BattleData.h"

DESCRIBE(BattleData) {}

DESCRIBE(BattleData::BattleSmithAdapter, IFindSmithData) {}

DESCRIBE(BattleData::RobData) {}

DESCRIBE(BattlePlayerInfo) {}
