#pragma once

#include "engine/store/DataAsset.h"

struct HeroRecoverConf {
  DESCRIBED(HeroRecoverConf)
};

struct HeroRecoverRangeAssets : DataAsset {
  DESCRIBED(HeroRecoverRangeAssets)
};
