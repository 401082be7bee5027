#include "shop/window/RequestLotteryItems.h"

DESCRIBE(RequestLotteryItems::LotteryData) {
  FIELDS(nextTime, time, bronzeGifts, sliverGifts, goldGifts);
}

DESCRIBE(RequestLotteryItems, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<RequestLotteryItems::LotteryData> RequestLotteryItems::Data() { NOT_BUILT(); }

DESCRIBE(RequestStardustItems::GiftData) { FIELDS(item_code, awards); }

DESCRIBE(RequestStardustItems::StardustData, RequestLotteryItems_LotteryData) {
  FIELDS(code, gifts);
}

DESCRIBE(RequestStardustItems, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<RequestStardustItems::StardustData> RequestStardustItems::Data() { NOT_BUILT(); }

DESCRIBE(UseLotteryItem::LotteryData) { FIELDS(code, drop_item, use_item, next_time); }

DESCRIBE(UseLotteryItem, ZVSnsEvent) { CONSTANTS(api_name); }

void UseLotteryItem::SetData(const std::string& /*item_guid*/, int /*time*/) { NOT_BUILT(); }

std::shared_ptr<UseLotteryItem::LotteryData> UseLotteryItem::Data() { NOT_BUILT(); }

DESCRIBE(UseStardustItem, ZVSnsEvent) { CONSTANTS(api_name); }

void UseStardustItem::SetData(const std::string& /*item_guid*/, int /*time*/) { NOT_BUILT(); }

std::shared_ptr<UseLotteryItem_LotteryData> UseStardustItem::Data() { NOT_BUILT(); }
