/*
 * Gives the description macros the phase names and the field names of the calendar war's data. A
 * field added to one of the structs must be added to its list here too, or these descriptions do
 * not cover it.
 */
#include "alliance/war/UnionWarData.h"

namespace EWarData {

DESCRIBE_ENUM(EWarStateSk) { MEMBERS(signup, ready, battle, settlement, free, statistics); }

DESCRIBE(CalendarState) { FIELDS(state, time); }

DESCRIBE(UnionData) { FIELDS(union_id, name, flag, win, lost, win_streak, best_win_streak); }

DESCRIBE(UnionWarData) { FIELDS(code, calendar, my_union, opp_union, is_sign_up); }

DESCRIBE(UnionRewards) { FIELDS(gold, oil, iron, gem); }

DESCRIBE(UnionBattleResultData) {
  FIELDS(index, time, all_win_star, join_member_num, all_win_rate, opp_win_star, opp_win_rate,
         opp_member_num, my_union, opp_union, is_win, have_record);
}

DESCRIBE(UnionBattleHistoryData) { FIELDS(code, my_union, history); }

DESCRIBE(UnionBattleFreeData) { FIELDS(code, result_summary, all_reward); }

}  // namespace EWarData
