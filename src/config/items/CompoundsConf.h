#pragma once

#include "inventory/ItemConfig.h"

namespace Conf {

enum class GiftSk : int { None = 0, Legacy = 1, PetRaid = 2, Skin = 3 };

struct CompoundsConf : ItemConfig {
  DESCRIBED(CompoundsConf)
};

struct DecompositionConf : ItemConfig {
  DESCRIBED(DecompositionConf)
};

struct GiftConf : ItemConfig {
  DESCRIBED(GiftConf)
};

}  // namespace Conf
