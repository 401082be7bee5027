// Who a player of pet battles is, and what energy he has left.
#pragma once

namespace QelPet {

struct PlayerInfo {
  std::string uid;
  int avatar = 0, avatar_frame = 0;
  std::string nickname;
  int rank = 0;

  std::string StrRank() const { return rank < 0 ? "None" : std::to_string(rank); }
  DESCRIBED(PlayerInfo)
};

struct PlayerPetBuyData {
  int last_recover_time = 0;
  int energy_num = 0;
  int buy_energy_cost = 0, buy_energy_times = 0;
  int next_attack_ts = 0;
  int buy_cd_times = 0, buy_cd_cost = 0;
  DESCRIBED(PlayerPetBuyData)
};

}  // namespace QelPet
