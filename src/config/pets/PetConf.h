#pragma once

#include "config/units/AvatarConf.h"

namespace Conf {

enum class PetAttackType : int { None = 0, Physic = 1, Magic = 2 };

enum class StanceSk : int {};

struct PetConf : AvatarConf {
  DESCRIBED(PetConf)
};

struct PetUpgradeConf {
  DESCRIBED(PetUpgradeConf)
};

}  // namespace Conf
