#pragma once

#include "config/items/EquipmentConf.h"

namespace Conf {

struct SkinConf : EquipmentConf {
  DESCRIBED(SkinConf)
};

struct SkinLevelConf {
  DESCRIBED(SkinLevelConf)
};

struct SkinRefineConf {
  DESCRIBED(SkinRefineConf)
};

}  // namespace Conf
