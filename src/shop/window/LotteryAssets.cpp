#include "shop/window/LotteryAssets.h"

DESCRIBE_ENUM(LotteryAssets_ResType) { MEMBERS(None, Gold, Food, Gem, Item, Iron); }

DESCRIBE(LotteryAssets::Gift) { FIELDS(res, item_code, stack, level, rate, pack, uid, quality); }

DESCRIBE(LotteryAssets, DataAsset) {}

LotteryAssets* LotteryAssets::Instance() { NOT_BUILT(); }
