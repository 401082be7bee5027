// Pet coins for a rank among the players' pets.
#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct PetPvpAwardConf {
  int start = 0, end = 0;  // ranks, both included
  int reward_pet_coin = 0;
  DESCRIBED(PetPvpAwardConf)
};

class PetPvpConfManager : public BaseConf<PetPvpConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_client_pet_pvp_awards";

  void ParseServerConf(const std::string& bts) override;

  const Rows<PetPvpAwardConf>& AwardConfs() const { return cnf_client_pet_pvp_awards; }
  std::shared_ptr<PetPvpAwardConf> GetAwardConf(int rank);  // or else the last one

 private:
  Rows<PetPvpAwardConf> cnf_client_pet_pvp_awards;
  DESCRIBED(PetPvpConfManager)
};

}  // namespace Conf
