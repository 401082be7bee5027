/*
 * Describes the war data types in EWarData, several of which the war events return from Data().
 */
#include "alliance/UnionWarData.h"

namespace EWarData {

DESCRIBE_ENUM(EWarStateSk) { MEMBERS(); }

DESCRIBE(CalendarState) {}

DESCRIBE(UnionBattleFreeData) {}

DESCRIBE(UnionBattleHistoryData) {}

DESCRIBE(UnionBattleResultData) {}

DESCRIBE(UnionData) {}

DESCRIBE(UnionRewards) {}

DESCRIBE(UnionWarData) {}

}  // namespace EWarData
