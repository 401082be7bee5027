// What the server tells about the alliance war that goes by its calendar: the phases, the two
// alliances, and how past wars ended.
#pragma once

namespace EWarData {

// The calendar names a phase by its member's name.
enum class EWarStateSk : int {
  signup = 0,
  ready = 1,
  battle = 2,
  settlement = 3,
  free = 4,
  statistics = 5
};

struct CalendarState {
  std::string state;
  int time = 0;  // when the phase begins, server time; the server sends the seconds until then
  DESCRIBED(CalendarState)
};

struct UnionData {
  std::string union_id, name;
  int flag = 0;  // its picture is "ES" and this number
  int win = 0, lost = 0;
  int win_streak = 0, best_win_streak = 0;
  DESCRIBED(UnionData)
};

struct UnionWarData {
  int code = 0;
  std::vector<std::shared_ptr<CalendarState>> calendar;  // by time
  std::shared_ptr<UnionData> my_union;
  std::shared_ptr<UnionData> opp_union;  // none while there is no opponent
  int is_sign_up = 0;                    // above 0: takes part in this war
  DESCRIBED(UnionWarData)
};

struct UnionRewards {
  int gold = 0, oil = 0, iron = 0, gem = 0;
  DESCRIBED(UnionRewards)
};

struct UnionBattleResultData {
  int index = 0;  // of the war; names it when its record is asked for
  int time = 0;
  int all_win_star = 0, join_member_num = 0;
  std::string all_win_rate;  // percent
  int opp_win_star = 0;
  std::string opp_win_rate;
  int opp_member_num = 0;
  UnionData my_union, opp_union;
  int is_win = 0;  // below 0: lost, 0: a draw
  int have_record = 0;
  DESCRIBED(UnionBattleResultData)
};

struct UnionBattleHistoryData {
  int code = 0;
  UnionData my_union;
  std::vector<std::shared_ptr<UnionBattleResultData>> history;
  DESCRIBED(UnionBattleHistoryData)
};

struct UnionBattleFreeData {
  int code = 0;
  UnionBattleResultData result_summary;
  UnionRewards all_reward;
  DESCRIBED(UnionBattleFreeData)
};

}  // namespace EWarData
