/*
 * Describes the reply records of championship battles to the reflection, field by field. A member
 * added in the header has to be listed here too, or the description lacks it. A derived record
 * names its base and lists its own fields alone.
 */
#include "modes/championship/ChampionBattleData.h"

namespace Championship {

DESCRIBE(ChampionBattleData) {
  FIELDS(code, nickname, battle_id, exp, achieve_point, map, castle_soldiers, hero_list, bless,
         my_left_attacks);
}

DESCRIBE(ChampionBuyData) { FIELDS(code, msg, player_score, res); }

DESCRIBE(PetQualifierBattleData) {
  FIELDS(battle_id, attack_uid, defence_uid, create_time, start_time, last_update, star,
         attack_pet_total, attack_pet_dead, defence_pet_total, defence_pet_dead, is_ended,
         is_started, is_entered);
}

DESCRIBE(PetQualifierOppoData, QuvData::BaseServerData) { FIELDS(player, opponent, battle_data); }

DESCRIBE(PetChampionResultData, QuvData::BaseServerData) {
  FIELDS(winner, loser, score, is_win, obtain_pet_coin);
}

}  // namespace Championship
