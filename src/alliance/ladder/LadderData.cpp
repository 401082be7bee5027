/*
 * Lists the described fields of a leaderboard row and of the player's standing, which holds such
 * rows.
 */
#include "alliance/ladder/LadderData.h"

DESCRIBE(LadderRankData) {
  FIELDS(rank, s_rank, uid, nickname, union_id, name, achieve_point, exp, flag, server_id, atk_win,
         def_win, avatar, avatar_frame);
}

DESCRIBE(LadderData) {
  FIELDS(state, upward_level, last_upward_level, best_upward_level, next_time, start_h,
         leaderboard_players);
}
