// How the running war stands, for both alliances and for the player.
#pragma once

#include "alliance/war/EWarMemberData.h"

namespace EWarData {

struct EWarStateData {
  int all_use_attacks = 0, all_total_attacks = 0;
  int all_win_star = 0, all_total_star = 0;
  std::string all_win_rate;  // percent
  int opp_use_attacks = 0, opp_total_attacks = 0;
  int opp_win_star = 0, opp_total_star = 0;
  std::string opp_win_rate;
  int my_left_attacks = 0, my_attack_rate = 0, my_lost_star = 0;
  EWarReward my_reward;

  void CloneProperties(const EWarStateData& newDt);
  DESCRIBED(EWarStateData)
};

}  // namespace EWarData
