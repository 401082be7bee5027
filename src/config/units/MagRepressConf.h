#pragma once

namespace Conf {

struct MagRepressConf {
  DESCRIBED(MagRepressConf)
};

struct MagRepressUpgradeConf {
  DESCRIBED(MagRepressUpgradeConf)
};

}  // namespace Conf
