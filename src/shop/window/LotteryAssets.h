#pragma once

#include "engine/store/DataAsset.h"

enum class LotteryAssets_ResType : int;
struct LotteryAssets_Gift;

enum class LotteryAssets_ResType : int {
  None = 0,
  Gold = 1,
  Food = 2,
  Gem = 3,
  Item = 4,
  Iron = 5
};

struct LotteryAssets : DataAsset {
  using ResType = LotteryAssets_ResType;
  using Gift = LotteryAssets_Gift;
  DESCRIBED(LotteryAssets)
};

struct LotteryAssets_Gift {
  DESCRIBED(LotteryAssets_Gift)
};
