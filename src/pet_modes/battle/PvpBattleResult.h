// How a battle between pets has changed the ranks.
#pragma once

namespace QelPet {

struct PvpPlayerRank {
  std::string uid;
  int old_rank = 0, new_rank = 0;
  DESCRIBED(PvpPlayerRank)
};

struct PvpBattleResult {
  std::shared_ptr<PvpPlayerRank> attack, defence;
  int is_rank_change = 0;
  int is_win = 0;  // above 0: the attacker won
  DESCRIBED(PvpBattleResult)
};

}  // namespace QelPet
