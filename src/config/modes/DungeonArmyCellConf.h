#pragma once

namespace Conf {

struct DungeonArmyCellConf {
  DESCRIBED(DungeonArmyCellConf)
};

}  // namespace Conf
