#pragma once

namespace Conf {

struct AvatarConf {
  virtual ~AvatarConf() = default;
  DESCRIBED(AvatarConf)
};

struct AvatarUpgradeConfig {
  DESCRIBED(AvatarUpgradeConfig)
};

}  // namespace Conf
