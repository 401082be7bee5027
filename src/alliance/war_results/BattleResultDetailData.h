// The record of one war: every battle, and every member's attacks and defences, for both
// alliances.
#pragma once

#include "alliance/war/UnionWarData.h"

namespace EWarData {

struct TeamOverview {
  int all_use_attacks = 0, win_attacks = 0, lost_attacks = 0, left_attacks = 0;
  int star3 = 0, star2 = 0, star1 = 0;  // attacks that won so many
  std::string star_p_battle;            // stars of an attack
  std::string avg_rate;                 // percent
  int all_battle_length = 0;            // seconds
  DESCRIBED(TeamOverview)
};

struct BattleCountData {
  TeamOverview my_union, opp_union;
  DESCRIBED(BattleCountData)
};

struct BattlePlayerData {
  int index = 0;  // in the line-up
  std::string uid, nickname;
  int level = 0;
  std::string union_id;
  std::string name;  // of the alliance
  int flag = 0;
  int role_grade = 0;  // job
  DESCRIBED(BattlePlayerData)
};

struct OneBaseBattleData {
  std::shared_ptr<BattlePlayerData> buddy;  // of the alliance whose list it is
  std::shared_ptr<BattlePlayerData> opp;

  virtual ~OneBaseBattleData() = default;
  DESCRIBED(OneBaseBattleData)
};

struct OneBattleData : OneBaseBattleData {
  int time = 0;
  int star = 0, star_mult = 0;
  std::string rate;  // percent
  std::string battle_id;
  int is_atk = 0;  // above 0: buddy has attacked
  int is_replay_available = 0;
  DESCRIBED(OneBattleData)
};

struct BattleDefBaseData {
  BattlePlayerData opp;  // who was attacked
  int star = 0, star_mult = 0;
  int rate = 0;
  int battle_length = 0;  // seconds
  int is_best_star = 0;   // above 0: nobody did better against him
  DESCRIBED(BattleDefBaseData)
};

// The attacks of one member.
struct OneBaseBattleAtkData {
  BattlePlayerData buddy;
  std::vector<BattleDefBaseData> opps;
  int get_star = 0;
  DESCRIBED(OneBaseBattleAtkData)
};

// The best attack on one member.
struct OneBaseBattleDefData : OneBaseBattleData {
  int star = 0, star_mult = 0;
  int rate = 0;
  int succeed_def = 0, all_def = 0;
  DESCRIBED(OneBaseBattleDefData)
};

struct BattleResultDetailData {
  UnionBattleResultData result_summary;
  BattleCountData count;
  std::vector<std::shared_ptr<OneBattleData>> war_events;
  std::vector<std::shared_ptr<OneBaseBattleAtkData>> my_union, opp_union;
  std::vector<std::shared_ptr<OneBaseBattleDefData>> my_union_def, opp_union_def;
  DESCRIBED(BattleResultDetailData)
};

}  // namespace EWarData
