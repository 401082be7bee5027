/*
 * Lists which members of RaidPlayerInfo are described as its fields.
 */
#include "pet_modes/dungeon_and_raid/RaidPlayerInfo.h"

namespace QelPet {

DESCRIBE(RaidPlayerInfo) { FIELDS(uid, current_challenge_count, max_challenge_count, player_info); }

}  // namespace QelPet
