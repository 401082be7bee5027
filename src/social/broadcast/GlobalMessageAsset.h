#pragma once

#include "engine/store/DataAsset.h"

struct GlobalMessageAsset : DataAsset {
  DESCRIBED(GlobalMessageAsset)
};

struct GlobalMessageHelper {
  DESCRIBED(GlobalMessageHelper)
};
