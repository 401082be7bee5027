/*
 * Four requests for the lottery machines: two fetch what can be won, and two draw with a coin. The
 * time in a fetched list goes into SetData of the draw that follows, and the reply to the draw
 * names the prize by uid. Data reads the reply anew at each call and keeps nothing, so a caller
 * should hold on to the record.
 */
#include "shop/window/RequestLotteryItems.h"

#include "inventory/items/Item.h"
#include "net/requests/Reply.h"
#include "shop/window/LotteryAssets.h"

DESCRIBE(RequestLotteryItems::LotteryData) {
  FIELDS(nextTime, time, bronzeGifts, sliverGifts, goldGifts);
}

DESCRIBE(RequestLotteryItems, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<RequestLotteryItems::LotteryData> RequestLotteryItems::Data() {
  return recordOf<LotteryData>(RecvData());
}

DESCRIBE(RequestStardustItems::GiftData) { FIELDS(item_code, awards); }

DESCRIBE(RequestStardustItems::StardustData, RequestLotteryItems_LotteryData) {
  FIELDS(code, gifts);
}

DESCRIBE(RequestStardustItems, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<RequestStardustItems::StardustData> RequestStardustItems::Data() {
  return recordOf<StardustData>(RecvData());
}

DESCRIBE(UseLotteryItem::LotteryData) { FIELDS(code, drop_item, use_item, next_time); }

DESCRIBE(UseLotteryItem, ZVSnsEvent) { CONSTANTS(api_name); }

static constexpr int lotteryType = 5;

// To be called before the request is written, as these three values are its content.
void UseLotteryItem::SetData(const std::string& item_guid, int time) {
  addJsonData("item_guid", item_guid);
  addJsonData("time", time);
  addJsonData("type", lotteryType);
}

std::shared_ptr<UseLotteryItem::LotteryData> UseLotteryItem::Data() {
  return recordOf<LotteryData>(RecvData());
}

DESCRIBE(UseStardustItem, ZVSnsEvent) { CONSTANTS(api_name); }

// Sends the same three fields as UseLotteryItem, and its reply is read into the same record. The
// two differ in the api name.
void UseStardustItem::SetData(const std::string& item_guid, int time) {
  addJsonData("item_guid", item_guid);
  addJsonData("time", time);
  addJsonData("type", lotteryType);
}

std::shared_ptr<UseLotteryItem_LotteryData> UseStardustItem::Data() {
  return recordOf<UseLotteryItem_LotteryData>(RecvData());
}
