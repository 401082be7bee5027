/*
 * Lists the fields of the war's standing for reflection and copies a newer standing into a held
 * one, which stays the same object for those who refer to it.
 */
#include "alliance/war/EWarStateData.h"

#include "game/QELUtility.h"

namespace EWarData {

DESCRIBE(EWarStateData) {
  FIELDS(all_use_attacks, all_total_attacks, all_win_star, all_total_star, all_win_rate,
         opp_use_attacks, opp_total_attacks, opp_win_star, opp_total_star, opp_win_rate,
         my_left_attacks, my_attack_rate, my_lost_star, my_reward);
}

void EWarStateData::CloneProperties(const EWarStateData& newDt) {
  QELUtility::CloneSameProperties(*this, newDt);
  // The reward is a struct of its own, so its amounts get their own call.
  QELUtility::CloneSameProperties(my_reward, newDt.my_reward);
}

}  // namespace EWarData
