/*
 * Describes the fields of the player's identity and energy records under their own names for
 * DESCRIBE.
 */
#include "pets/collection/PlayerInfo.h"

namespace QelPet {

DESCRIBE(PlayerInfo) { FIELDS(uid, avatar, avatar_frame, nickname, rank); }

DESCRIBE(PlayerPetBuyData) {
  FIELDS(last_recover_time, energy_num, buy_energy_cost, buy_energy_times, next_attack_ts,
         buy_cd_times, buy_cd_cost);
}

}  // namespace QelPet
