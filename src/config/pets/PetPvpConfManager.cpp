/*
 * Keeps the award rows for pet ranks and finds the one whose range holds a given rank.
 */
#include "config/pets/PetPvpConfManager.h"

namespace Conf {

DESCRIBE(PetPvpAwardConf) { FIELDS(start, end, reward_pet_coin); }

DESCRIBE(PetPvpConfManager, Conf::AConf) {}

void PetPvpConfManager::ParseServerConf(const std::string& bts) {
  cnf_client_pet_pvp_awards = ReadRows<PetPvpAwardConf>(DecodeRows(bts));
}

std::shared_ptr<PetPvpAwardConf> PetPvpConfManager::GetAwardConf(int rank) {
  // Where ranges overlap, the earlier row wins.
  for (const std::shared_ptr<PetPvpAwardConf>& row : cnf_client_pet_pvp_awards) {
    if (row->start <= rank && rank <= row->end) return row;
  }
  // With ranges 1 to 10 and 11 to 50, rank 80 gets the second row; without rows the answer is
  // null.
  return cnf_client_pet_pvp_awards.empty() ? nullptr : cnf_client_pet_pvp_awards.back();
}

}  // namespace Conf
