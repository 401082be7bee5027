// What a lottery can give.
#pragma once

#include "config/core/EConfig.h"
#include "engine/store/DataAsset.h"

namespace Inv {
struct Item;
}  // namespace Inv

enum class LotteryAssets_ResType : int {
  None = 0,
  Gold = 1,
  Food = 2,
  Gem = 3,
  Item = 4,
  Iron = 5
};

struct LotteryAssets_Gift {
  // A gift whose data names no kind counts as Gold, not as None.
  LotteryAssets_ResType res = LotteryAssets_ResType::Gold;
  // The default is the word None and not an empty string, so a test for empty does not find a gift
  // without an item.
  std::string item_code = "None";
  int stack = 0;
  int level = 0;
  int rate = 100;
  int pack = 0;
  int uid = 0;  // by which replies name it
  EConfig::QType quality = EConfig::QType::gray;
  DESCRIBED(LotteryAssets_Gift)
};

struct LotteryAssets : DataAsset {
  using ResType = LotteryAssets_ResType;
  using Gift = LotteryAssets_Gift;

  static constexpr const char* RES_NAME = "LotteryAssets";

  static Ref<LotteryAssets> Instance();
  DESCRIBED(LotteryAssets)
};
