/*
 * Describes the war member records: army units that extend ReinforceArmy with vol, rewards in four
 * kinds, and the member itself, a Gof::ASubject.
 */
#include "alliance/EWarMemberData.h"

namespace EWarData {

DESCRIBE(EWarArmy, ReinforceArmy) { FIELDS(vol); }

DESCRIBE(EWarReward) { FIELDS(gold, oil, iron, gem); }

DESCRIBE(EWarMemberData, Gof::ASubject) {
  FIELDS(nickname, level, avatar, avatar_frame, uid, castle_soldiers, index, left_attacks, town,
         attack_rate, total_vol, can_attack, lost_star, star_mult, exp_level, win_reward,
         best_be_atk_index, best_be_atk_name, best_be_atk_battle_id);
}

int EWarMemberData::SoldierCapacity() const { NOT_BUILT(); }

// The elements are shared pointers, so copying just the vector would leave both sides sharing the
// same EWarArmy objects.
void EWarMemberData::CopyCastleSoldiers(
    const std::vector<std::shared_ptr<EWarArmy>>& /*soldiers*/) {
  NOT_BUILT();
}

}  // namespace EWarData
