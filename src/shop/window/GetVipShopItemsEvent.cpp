/*
 * Asks the server for the goods of the changing shops, or for a new set of them, and reads the
 * replies. Both encode methods add mApiName to what the base class writes, so the pet variants
 * need no more than another name. Data turns the reply into a record through ReadList, at the
 * first call only, and hands out the kept record after that.
 */
#include "shop/window/GetVipShopItemsEvent.h"

#include "config/shop/VipShopItemConf.h"
#include "net/requests/Reply.h"

DESCRIBE(ShopUI_RefreshStatus) { FIELDS(refresh_count, refresh_price, nextRefreshTime); }

DESCRIBE(ShopUI_VipItemList) { FIELDS(vip_shop_index, next_refresh_time, item_list); }

DESCRIBE(ShopUI_ServerVipItemData) { FIELDS(code, refresh_status, items); }

DESCRIBE(ShopUI_GetVipShopRefreshEvent::ServerVipRefreshData, ShopUI_ServerVipItemData) {
  FIELDS(res);
}

DESCRIBE(ShopUI_GetVipShopItemsEvent, ZVSnsEvent) {}

// Each row knows the list that it came in and the object that it sells.
template <class T>
static const std::shared_ptr<T>& ReadList(std::shared_ptr<T>& kept, const JsonValue& reply) {
  // The rows are prepared once. Later callers get the same record, with whatever has been changed
  // in it since.
  if (kept) return kept;
  // T is either of the two reply records. The refresh record inherits items, so one loop serves
  // both.
  kept = recordOf<T>(reply);
  for (const auto& list : kept->items) {
    for (const auto& row : list->item_list) {
      row->ParseId();
      row->ShopIndex(list->vip_shop_index);
      row->RefreshTime(list->next_refresh_time);
    }
  }
  return kept;
}

void ShopUI_GetVipShopItemsEvent::encode() {
  ZVSnsEvent::encode();
  addJsonData("api_name", mApiName);
}

const std::shared_ptr<ShopUI_ServerVipItemData>& ShopUI_GetVipShopItemsEvent::Data() {
  return ReadList(mData, RecvData());
}

void ShopUI_GetVipShopRefreshEvent::encode() {
  ZVSnsEvent::encode();
  addJsonData("api_name", mApiName);
}

const std::shared_ptr<ShopUI_GetVipShopRefreshEvent::ServerVipRefreshData>&
ShopUI_GetVipShopRefreshEvent::Data() {
  return ReadList(mData, RecvData());
}

DESCRIBE(ShopUI_GetVipShopPetsEvent, ShopUI_GetVipShopItemsEvent) {}

DESCRIBE(ShopUI_GetVipShopRefreshEvent, ZVSnsEvent) {}

DESCRIBE(ShopUI_GetVipShopPetRefreshEvent, ShopUI_GetVipShopRefreshEvent) {}
