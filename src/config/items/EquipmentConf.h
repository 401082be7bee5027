#pragma once

#include "inventory/ItemConfig.h"

namespace Conf {

enum class cEquipSk : int {};

struct EquipmentConf : ItemConfig {
  DESCRIBED(EquipmentConf)
};

struct ArtifactConf : EquipmentConf {
  DESCRIBED(ArtifactConf)
};

}  // namespace Conf
