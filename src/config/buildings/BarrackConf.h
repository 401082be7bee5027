// Buildings that train, research and house troops and spells.
#pragma once

#include "config/buildings/BuildingConf.h"

namespace Conf {

struct BarrackUpgradeConf : BuildingUpgradeConf {
  int unitProduction = 0;  // housing space of what can be in training
  DESCRIBED(BarrackUpgradeConf)
};

struct BarrackConf : BuildingConf {
  Rows<BarrackUpgradeConf> upgradeData;
  DESCRIBED(BarrackConf)
};

struct DarkOilUpgradeConf : BuildingUpgradeConf {
  int unitProduction = 0;
  DESCRIBED(DarkOilUpgradeConf)
};

struct DarkOilConf : BuildingConf {
  Rows<DarkOilUpgradeConf> upgradeData;
  DESCRIBED(DarkOilConf)
};

struct MilitaryCampUpgradeConf : BuildingUpgradeConf {
  int housingSpace = 0;
  DESCRIBED(MilitaryCampUpgradeConf)
};

struct MilitaryCampConf : BuildingConf {
  Rows<MilitaryCampUpgradeConf> upgradeData;
  DESCRIBED(MilitaryCampConf)
};

struct AlchemyUpgradeConf : BuildingUpgradeConf {
  int housingSpace = 0;
  DESCRIBED(AlchemyUpgradeConf)
};

struct AlchemyConf : BuildingConf {
  Rows<AlchemyUpgradeConf> upgradeData;
  DESCRIBED(AlchemyConf)
};

struct LaboratoryConf : BuildingConf {
  Rows<BuildingUpgradeConf> upgradeData;
  DESCRIBED(LaboratoryConf)
};

struct ShrineConf : BuildingConf {
  Rows<BuildingUpgradeConf> upgradeData;
  DESCRIBED(ShrineConf)
};

}  // namespace Conf
