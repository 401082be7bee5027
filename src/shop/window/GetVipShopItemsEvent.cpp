#include "shop/window/GetVipShopItemsEvent.h"

DESCRIBE(ShopUI_GetVipShopItemsEvent, ZVSnsEvent) {}

DESCRIBE(ShopUI_GetVipShopRefreshEvent, ZVSnsEvent) {}

DESCRIBE(ShopUI_GetVipShopPetRefreshEvent, ShopUI_GetVipShopRefreshEvent) {}

DESCRIBE(ShopUI_GetVipShopPetsEvent, ShopUI_GetVipShopItemsEvent) {}

DESCRIBE(ShopUI_ServerVipItemData) {}

DESCRIBE(ShopUI_GetVipShopRefreshEvent_ServerVipRefreshData, ShopUI_ServerVipItemData) {}

DESCRIBE(ShopUI_RefreshStatus) {}

DESCRIBE(ShopUI_VipItemList) {}
