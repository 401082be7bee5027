#pragma once

#include "inventory/ItemConfig.h"

namespace Conf {

enum class AccessorySK : int {};

struct AccessoryConf : ItemConfig {
  DESCRIBED(AccessoryConf)
};

struct BuildAccTimeConf : AccessoryConf {
  DESCRIBED(BuildAccTimeConf)
};

struct DefenseItemConf : AccessoryConf {
  DESCRIBED(DefenseItemConf)
};

struct EmpireConf : AccessoryConf {
  DESCRIBED(EmpireConf)
};

struct HeroMedicationConf : AccessoryConf {
  DESCRIBED(HeroMedicationConf)
};

struct RecruitConf : AccessoryConf {
  DESCRIBED(RecruitConf)
};

struct WallRuneAcconf : AccessoryConf {
  DESCRIBED(WallRuneAcconf)
};

}  // namespace Conf
