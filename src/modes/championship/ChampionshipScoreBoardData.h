// The bracket of a championship as the server sends it, and the scores of its qualifiers.
#pragma once

#include "alliance/guild/GuildRankData.h"
#include "modes/championship/PlayerPosition.h"
#include "modes/championship/SeasonInfo.h"

namespace Championship {

struct CustomIconInfo {
  std::string title;
  DESCRIBED(CustomIconInfo)
};

struct IconInfo {
  std::shared_ptr<CustomIconInfo> custom_icon;
  DESCRIBED(IconInfo)
};

// Base of both boards, so that the manager can keep either as mBoardData and look up players in it
// the same way.
struct ChampionshipScoreBoardData {
  std::vector<std::shared_ptr<PlayerPosition>> positionList;  // one for each player and round
  std::vector<std::shared_ptr<QelPet::PlayerInfo>> playerList;
  // Becomes the manager's season when the board arrives; the rules about troops are read from it.
  std::shared_ptr<SeasonInfo> season;
  std::shared_ptr<IconInfo> icon;
  int code = 0;

  virtual ~ChampionshipScoreBoardData() = default;
  DESCRIBED(ChampionshipScoreBoardData)
};

// What the pet managers load: bracket and season come from the base, the ranking is added here.
struct PetQualifierScoreBoardData : ChampionshipScoreBoardData {
  std::vector<std::shared_ptr<PlayerRankData>> rank_list;
  int my_rank = 0;
  std::string msg;
  DESCRIBED(PetQualifierScoreBoardData)
};

struct PetQualifierPlayerScore {
  int defence_pet_total = 0;
  int challenge_times = 0, buy_challenge_times = 0;
  int destroy_rate = 0;
  int attack_pet_total = 0, attack_pet_dead = 0;
  int server_id = 0;
  int score = 0;
  int battle_index = 0;
  int completed_at = 0;
  int star = 0;
  int battle_time = 0;
  std::string replay_url;
  int buy_challenge_price = 0;
  std::string uid;
  int is_win = 0;
  int defence_pet_dead = 0;
  DESCRIBED(PetQualifierPlayerScore)
};

}  // namespace Championship
