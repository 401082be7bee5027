// Asks the server for an opponent: any, or the one on whom the player takes revenge.
#pragma once

#include "net/requests/ZVSnsEvent.h"

// The searches of a player, which set the price of the next one.
struct SearchOpponentV2 {
  int rate = 0, count = 0;
  DESCRIBED(SearchOpponentV2)
};

// What a league adds to the loot. Lists go by the stars won.
struct SearchOpponentEvent_MedalAward {
  struct ExtraAward {
    int gold = 0, oil = 0;
    DESCRIBED(ExtraAward)
  };

  std::shared_ptr<ExtraAward> extra_award;
  std::vector<int> star_rates;  // percent
  int ladder = 0;
  DESCRIBED(SearchOpponentEvent_MedalAward)
};

// An extra chest.
struct SearchOpponentEvent_ChestAward {
  std::vector<int> chest_golds, chest_oils;
  int chest_state = 0;  // its level; below 1 there is none
  DESCRIBED(SearchOpponentEvent_ChestAward)
};

class SearchOpponentEvent : public ZVSnsEvent {
 public:
  using ChestAward = SearchOpponentEvent_ChestAward;
  using MedalAward = SearchOpponentEvent_MedalAward;

  std::string opponet_id;  // -1 to -3: none was found
  std::string battle_id;
  std::vector<int> attackPoints, beAttackPoints, warPoints;
  std::shared_ptr<MedalAward> extra_awards;
  std::shared_ptr<ChestAward> extra_chest;

  // The ids of the last opponents, which are left out, the oldest first.
  void setData(const std::vector<std::string>& fliterIds, bool isWorldBattle);
  bool getData();  // false without an opponent

 private:
  static constexpr const char* api_name = "battle.searchOpponentV2";
  DESCRIBED(SearchOpponentEvent)
};

class AttackAppointPlayerEvent : public ZVSnsEvent {
 public:
  std::string opponet_id;
  std::string target_status;  // why not: "online", "onattack", "onshield"
  std::string battle_id;
  std::vector<int> attackPoints, beAttackPoints, warPoints;
  std::shared_ptr<SearchOpponentEvent_MedalAward> extra_awards;

  void setData(const std::string& uid, const std::optional<std::string>& battleID,
               bool isWorldBattle);
  bool getData();  // whether the attack is allowed

 private:
  static constexpr const char* api_name = "battle.revenge";
  DESCRIBED(AttackAppointPlayerEvent)
};
