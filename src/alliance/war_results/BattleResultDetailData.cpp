/*
 * Names the fields that make up each part of a war record, so a member added to a struct must be
 * listed here to be part of its description. Derived records list only their own fields and name
 * their base for buddy and opp.
 */
#include "alliance/war_results/BattleResultDetailData.h"

namespace EWarData {

DESCRIBE(TeamOverview) {
  FIELDS(all_use_attacks, win_attacks, lost_attacks, left_attacks, star3, star2, star1,
         star_p_battle, avg_rate, all_battle_length);
}

DESCRIBE(BattleCountData) { FIELDS(my_union, opp_union); }

DESCRIBE(BattlePlayerData) {
  FIELDS(index, uid, nickname, level, union_id, name, flag, role_grade);
}

DESCRIBE(OneBaseBattleData) { FIELDS(buddy, opp); }

DESCRIBE(OneBattleData, OneBaseBattleData) {
  FIELDS(time, star, star_mult, rate, battle_id, is_atk, is_replay_available);
}

DESCRIBE(BattleDefBaseData) { FIELDS(opp, star, star_mult, rate, battle_length, is_best_star); }

// Not derived from OneBaseBattleData, since one buddy here has a list of opponents.
DESCRIBE(OneBaseBattleAtkData) { FIELDS(buddy, opps, get_star); }

DESCRIBE(OneBaseBattleDefData, OneBaseBattleData) {
  FIELDS(star, star_mult, rate, succeed_def, all_def);
}

DESCRIBE(BattleResultDetailData) {
  FIELDS(result_summary, count, war_events, my_union, opp_union, my_union_def, opp_union_def);
}

}  // namespace EWarData
