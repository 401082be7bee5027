#pragma once

namespace Conf {

struct BuildingConf {
  virtual ~BuildingConf() = default;
  DESCRIBED(BuildingConf)
};

struct BuildingUpgradeConf {
  virtual ~BuildingUpgradeConf() = default;
  DESCRIBED(BuildingUpgradeConf)
};

}  // namespace Conf
