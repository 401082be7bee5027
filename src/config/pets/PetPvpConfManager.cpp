#include "config/pets/PetPvpConfManager.h"

namespace Conf {

DESCRIBE(PetPvpAwardConf) { FIELDS(start, end, reward_pet_coin); }

DESCRIBE(PetPvpConfManager, Conf::AConf) {}

void PetPvpConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<PetPvpAwardConf> PetPvpConfManager::GetAwardConf(int /*rank*/) { NOT_BUILT(); }

}  // namespace Conf
