#include "shop/window/GetVipShopItemsEvent.h"

DESCRIBE(ShopUI_RefreshStatus) { FIELDS(refresh_count, refresh_price, nextRefreshTime); }

DESCRIBE(ShopUI_VipItemList) { FIELDS(vip_shop_index, next_refresh_time, item_list); }

DESCRIBE(ShopUI_ServerVipItemData) { FIELDS(code, refresh_status, items); }

DESCRIBE(ShopUI_GetVipShopRefreshEvent::ServerVipRefreshData, ShopUI_ServerVipItemData) {
  FIELDS(res);
}

DESCRIBE(ShopUI_GetVipShopItemsEvent, ZVSnsEvent) {}

void ShopUI_GetVipShopItemsEvent::encode() { NOT_BUILT(); }

const std::shared_ptr<ShopUI_ServerVipItemData>& ShopUI_GetVipShopItemsEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(ShopUI_GetVipShopPetsEvent, ShopUI_GetVipShopItemsEvent) {}

DESCRIBE(ShopUI_GetVipShopRefreshEvent, ZVSnsEvent) {}

void ShopUI_GetVipShopRefreshEvent::encode() { NOT_BUILT(); }

const std::shared_ptr<ShopUI_GetVipShopRefreshEvent::ServerVipRefreshData>&
ShopUI_GetVipShopRefreshEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(ShopUI_GetVipShopPetRefreshEvent, ShopUI_GetVipShopRefreshEvent) {}
