// Small records of the bag's settings (ItemAssets): rates and colours by quality, buffs.
#pragma once

#include "config/core/EConfig.h"
#include "config/items/BenefitConfig.h"

// The declaration is enough here, because QualityConfig holds this type only through shared
// pointers.
struct RequiredConfig;

struct QualityConfig {
  std::string name;
  EConfig::QType quality = EConfig::QType::white;
  int base_rate = 0, min_rate = 0;
  int max_level = 0;
  int fail_rate = 0;
  // Null until it is set, unlike enhance_res_cfg, which is held by value.
  std::shared_ptr<RequiredConfig> enhance_cfg;
  ResConfig enhance_res_cfg;
  int decompose_base = 0;
  std::shared_ptr<RequiredConfig> decompose_cfg;
  ResConfig decompose_res_cfg;
  DESCRIBED(QualityConfig)
};

struct ColorConfig {
  std::string name;
  EConfig::QType quality = EConfig::QType::white;
  Color color;
  DESCRIBED(ColorConfig)
};

// Unless set, the type is hero_exp and the value 0.
struct BuffConfig {
  std::string name;
  EConfig::CType type = EConfig::CType::hero_exp;
  int val = 0;
  DESCRIBED(BuffConfig)
};

// Unless set, the rate is 100 and the number 1.
struct RateConfig {
  std::string name;
  int rate = 100;
  int number = 1;
  DESCRIBED(RateConfig)
};
