/*
 * Describes a lottery gift and its kinds for the DESCRIBE macros, and loads the asset by its
 * resource name.
 */
#include "shop/window/LotteryAssets.h"

#include "boot/start/GameDataLoader.h"
#include "core/json/EnumExAttribute.h"
#include "core/json/ServerNameAttribute.h"

DESCRIBE_ENUM(LotteryAssets_ResType) {
  // None and Item get no EnumExAttribute below, so code that reads the mark has to manage without
  // it for them.
  MEMBERS(None, Gold, Food, Gem, Item, Iron);
  MARK(Gold, EnumExAttribute{"IconGold"});
  MARK(Food, EnumExAttribute{"IconFood"});
  MARK(Gem, EnumExAttribute{"IconDiamond"});
  MARK(Iron, EnumExAttribute{"ITEM_01Iron"});
}

DESCRIBE(LotteryAssets::Gift) {
  FIELDS(res, item_code, stack, level, rate, pack, uid, quality);
  MARK(uid, ServerNameAttribute{"id", "next_time"});
}

DESCRIBE(LotteryAssets, DataAsset) {}

Ref<LotteryAssets> LotteryAssets::Instance() {
  return GameDataLoader::Load<LotteryAssets>(RES_NAME);
}
