// A member of an alliance at war, with his war house: who holds it, what it has lost and what it
// offers. Screens watch these records; newer replies are merged into them.
#pragma once

#include "battle_session/scenes/ReinforceArmy.h"
#include "core/patterns/ASubject.h"

namespace EWarData {

// Troops in the house: one entry for each kind and level.
struct EWarArmy : ReinforceArmy {
  int vol = 0;

  std::shared_ptr<ValueMap> Map() const;  // as requests carry it
  DESCRIBED(EWarArmy)
};

struct EWarReward {
  int gold = 0, oil = 0, iron = 0, gem = 0;
  DESCRIBED(EWarReward)
};

struct EWarMemberData : Gof::ASubject {
  std::string nickname;
  int level = 0;
  int avatar = 0, avatar_frame = 0;
  std::string uid;
  std::vector<std::shared_ptr<EWarArmy>> castle_soldiers;
  int index = 0;  // in the line-up
  int left_attacks = 0;
  int town = 0;         // level of the house
  int attack_rate = 0;  // best result against it, in percent
  int total_vol = 0;    // housing space for troops
  int can_attack = 0;   // above 0: yes
  int lost_star = 0, star_mult = 0;
  int exp_level = 0;
  EWarReward win_reward;
  // Who did best against the house, and in which battle.
  int best_be_atk_index = 0;
  std::string best_be_atk_name, best_be_atk_battle_id;

  int SoldierCapacity() const;  // housing space in use
  // Counts of what is listed; entries without troops go.
  void CopyCastleSoldiers(const std::vector<std::shared_ptr<EWarArmy>>& soldiers);
  DESCRIBED(EWarMemberData)
};

}  // namespace EWarData
