// How items are enhanced, by quality.
#pragma once

#include "config/core/EConfig.h"
#include "config/core/Rows.h"
#include "game/player/Resource.h"

namespace Conf {

struct NewQualityUpgradeConf {
  int level = 0;
  int enhance_rate = 0;  // chance, in hundredths of a percent
  Resource enhance_required_res_type = RESOURCE_Iron;
  int enhance_required_res_num = 0;  // before NewEnhanceRate
  DESCRIBED(NewQualityUpgradeConf)
};

struct NewQualityConf {
  std::string name;
  int max_level = 0;
  EConfig::QType quality = EConfig::QType::white;
  Rows<NewQualityUpgradeConf> upgradeDatas;

  std::shared_ptr<NewQualityUpgradeConf> GetUpConf(int level) const;  // or else the last row
  void Sort();                                                        // by level
  DESCRIBED(NewQualityConf)
};

enum class EnhanceType : int { normal = 0, artifact = 1 };

// Makes enhancing dearer for items of higher levels.
struct NewEnhanceRate {
  EnhanceType type{};
  int level = 0;  // that the item requires
  float rate = 0;
  DESCRIBED(NewEnhanceRate)
};

}  // namespace Conf
