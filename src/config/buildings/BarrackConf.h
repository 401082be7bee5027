#pragma once

#include "config/buildings/BuildingConf.h"

namespace Conf {

struct AlchemyConf : BuildingConf {
  DESCRIBED(AlchemyConf)
};

struct AlchemyUpgradeConf : BuildingUpgradeConf {
  DESCRIBED(AlchemyUpgradeConf)
};

struct BarrackConf : BuildingConf {
  DESCRIBED(BarrackConf)
};

struct BarrackUpgradeConf : BuildingUpgradeConf {
  DESCRIBED(BarrackUpgradeConf)
};

struct DarkOilConf : BuildingConf {
  DESCRIBED(DarkOilConf)
};

struct DarkOilUpgradeConf : BuildingUpgradeConf {
  DESCRIBED(DarkOilUpgradeConf)
};

struct LaboratoryConf : BuildingConf {
  DESCRIBED(LaboratoryConf)
};

struct MilitaryCampConf : BuildingConf {
  DESCRIBED(MilitaryCampConf)
};

struct MilitaryCampUpgradeConf : BuildingUpgradeConf {
  DESCRIBED(MilitaryCampUpgradeConf)
};

struct ShrineConf : BuildingConf {
  DESCRIBED(ShrineConf)
};

}  // namespace Conf
