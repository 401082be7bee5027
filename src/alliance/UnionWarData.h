/*
 * Declares one enum and seven record types in the EWarData namespace, where each struct has its
 * DESCRIBED line as its whole content.
 */
#pragma once

namespace EWarData {

// The enum names no values, so one is written as a cast or as EWarStateSk{n}, and
// value-initializing it gives 0.
enum class EWarStateSk : int {};

struct CalendarState {
  DESCRIBED(CalendarState)
};

struct UnionBattleFreeData {
  DESCRIBED(UnionBattleFreeData)
};

struct UnionBattleHistoryData {
  DESCRIBED(UnionBattleHistoryData)
};

struct UnionBattleResultData {
  DESCRIBED(UnionBattleResultData)
};

struct UnionData {
  DESCRIBED(UnionData)
};

struct UnionRewards {
  DESCRIBED(UnionRewards)
};

struct UnionWarData {
  DESCRIBED(UnionWarData)
};

}  // namespace EWarData
