#pragma once

namespace Conf {

struct HeroConf {
  DESCRIBED(HeroConf)
};

struct HeroUpgradeConf {
  DESCRIBED(HeroUpgradeConf)
};

}  // namespace Conf
