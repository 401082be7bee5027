// Buildings that train, research and house troops and spells.
#pragma once

#include "config/buildings/BuildingConf.h"

namespace Conf {

struct BarrackUpgradeConf : BuildingUpgradeConf {
  int unitProduction = 0;  // housing space of what can be in training
  DESCRIBED(BarrackUpgradeConf)
};

// BuildingConfManager hands out upgradeData as a list of BuildingUpgradeConf, so the level class
// of this and the other kinds must derive from that.
struct BarrackConf : BuildingConf {
  LevelsFrom0<BarrackUpgradeConf> upgradeData;
  DESCRIBED(BarrackConf)
};

// Has the same column as BarrackUpgradeConf but is unrelated to it below BuildingUpgradeConf, so
// neither can be cast to the other.
struct DarkOilUpgradeConf : BuildingUpgradeConf {
  int unitProduction = 0;
  DESCRIBED(DarkOilUpgradeConf)
};

struct DarkOilConf : BuildingConf {
  LevelsFrom0<DarkOilUpgradeConf> upgradeData;
  DESCRIBED(DarkOilConf)
};

struct MilitaryCampUpgradeConf : BuildingUpgradeConf {
  int housingSpace = 0;
  DESCRIBED(MilitaryCampUpgradeConf)
};

struct MilitaryCampConf : BuildingConf {
  LevelsFrom0<MilitaryCampUpgradeConf> upgradeData;
  DESCRIBED(MilitaryCampConf)
};

struct AlchemyUpgradeConf : BuildingUpgradeConf {
  int housingSpace = 0;
  DESCRIBED(AlchemyUpgradeConf)
};

struct AlchemyConf : BuildingConf {
  LevelsFrom0<AlchemyUpgradeConf> upgradeData;
  DESCRIBED(AlchemyConf)
};

// Its levels add no column, so the shared BuildingUpgradeConf serves as it is; ShrineConf does the
// same.
struct LaboratoryConf : BuildingConf {
  LevelsFrom0<BuildingUpgradeConf> upgradeData;
  DESCRIBED(LaboratoryConf)
};

struct ShrineConf : BuildingConf {
  LevelsFrom0<BuildingUpgradeConf> upgradeData;
  DESCRIBED(ShrineConf)
};

}  // namespace Conf
