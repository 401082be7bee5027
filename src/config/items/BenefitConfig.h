// What an item does to its owner, and an amount of a resource: small records within item rows.
#pragma once

#include "config/core/EConfig.h"
#include "game/player/Resource.h"

struct BenefitConfig {
  std::string name;
  EConfig::Attrs att = EConfig::Attrs::hp;
  float val = 0;
  float upgradeVal = 0;  // more with each level of the item
  DESCRIBED(BenefitConfig)
};

struct ResConfig {
  Resource res = RESOURCE_Food;
  int number = 0;
  DESCRIBED(ResConfig)
};
