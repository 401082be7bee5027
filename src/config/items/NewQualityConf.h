#pragma once

namespace Conf {

enum class EnhanceType : int { normal = 0, artifact = 1 };

struct NewEnhanceRate {
  DESCRIBED(NewEnhanceRate)
};

struct NewQualityConf {
  DESCRIBED(NewQualityConf)
};

struct NewQualityUpgradeConf {
  DESCRIBED(NewQualityUpgradeConf)
};

}  // namespace Conf
