#pragma once

#include "engine/store/DataAsset.h"

namespace QuvUI {

struct HeroSkinAssets : DataAsset {
  DESCRIBED(HeroSkinAssets)
};

}  // namespace QuvUI
