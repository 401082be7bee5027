/*
 * Describes the fields of rank changes and results for reflection.
 */
#include "pet_modes/battle/PvpBattleResult.h"

namespace QelPet {

DESCRIBE(PvpPlayerRank) { FIELDS(uid, old_rank, new_rank); }

DESCRIBE(PvpBattleResult) { FIELDS(attack, defence, is_rank_change, is_win); }

}  // namespace QelPet
