/*
 * Describes the fields of the record of a pet battle and empties its check data.
 */
#include "pet_modes/battle/PetPvpReplayLogData.h"

#include "pet_modes/battle/PlayerPetPvpData.h"
#include "pet_modes/battle/ReplayData.h"

namespace QelPet {

DESCRIBE(ReplayHurt) { FIELDS(hurtUid, attackUid, damage, atkSk, releaseTime, desc); }

DESCRIBE(ReplayUid) { FIELDS(uid, hp, attack, pet_id); }

DESCRIBE(ReplayCheckData) { FIELDS(attacks, defenses, hurts); }

// Assigning a fresh value empties all three lists, and would reset fields added later too.
void ReplayCheckData::Clear() { *this = {}; }

DESCRIBE(PetPvpReplayLogData) {
  FIELDS(replayVer, attacks, defenses, cmds, fixedDeltaTime, battleEndTime, total_battle_time,
         atkUids, defUids, hurts);
}

}  // namespace QelPet
