/*
 * Lists the fields of the score board records for the reflection; PetQualifierScoreBoardData names
 * its base and adds its own three, so what it shares with the bracket is listed once.
 */
#include "modes/championship/ChampionshipScoreBoardData.h"

namespace Championship {

DESCRIBE(CustomIconInfo) { FIELDS(title); }

DESCRIBE(IconInfo) { FIELDS(custom_icon); }

DESCRIBE(ChampionshipScoreBoardData) { FIELDS(positionList, playerList, season, icon, code); }

DESCRIBE(PetQualifierScoreBoardData, ChampionshipScoreBoardData) {
  FIELDS(rank_list, my_rank, msg);
}

DESCRIBE(PetQualifierPlayerScore) {
  FIELDS(defence_pet_total, challenge_times, buy_challenge_times, destroy_rate, attack_pet_total,
         attack_pet_dead, server_id, score, battle_index, completed_at, star, battle_time,
         replay_url, buy_challenge_price, uid, is_win, defence_pet_dead);
}

}  // namespace Championship
