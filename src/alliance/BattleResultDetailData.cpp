/*
 * Describes the records of a battle's result; the two built on OneBaseBattleData name it as their
 * base here too.
 */
#include "alliance/BattleResultDetailData.h"

namespace EWarData {

DESCRIBE(BattleCountData) {}

DESCRIBE(BattleDefBaseData) {}

DESCRIBE(BattlePlayerData) {}

DESCRIBE(BattleResultDetailData) {}

DESCRIBE(OneBaseBattleAtkData) {}

DESCRIBE(OneBaseBattleData) {}

DESCRIBE(OneBaseBattleDefData, OneBaseBattleData) {}

DESCRIBE(OneBattleData, OneBaseBattleData) {}

DESCRIBE(TeamOverview) {}

}  // namespace EWarData
