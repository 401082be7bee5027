#include "shop/window/LotteryAssets.h"

DESCRIBE_ENUM(LotteryAssets_ResType) { MEMBERS(None, Gold, Food, Gem, Item, Iron); }

DESCRIBE(LotteryAssets, DataAsset) {}

DESCRIBE(LotteryAssets_Gift) {}
