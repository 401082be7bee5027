#pragma once

#include "net/ZVSnsEvent.h"

struct ShopUI_GetVipShopRefreshEvent_ServerVipRefreshData;

struct ShopUI_GetVipShopItemsEvent : ZVSnsEvent {
  DESCRIBED(ShopUI_GetVipShopItemsEvent)
};

struct ShopUI_GetVipShopRefreshEvent : ZVSnsEvent {
  using ServerVipRefreshData = ShopUI_GetVipShopRefreshEvent_ServerVipRefreshData;
  DESCRIBED(ShopUI_GetVipShopRefreshEvent)
};

struct ShopUI_GetVipShopPetRefreshEvent : ShopUI_GetVipShopRefreshEvent {
  DESCRIBED(ShopUI_GetVipShopPetRefreshEvent)
};

struct ShopUI_GetVipShopPetsEvent : ShopUI_GetVipShopItemsEvent {
  DESCRIBED(ShopUI_GetVipShopPetsEvent)
};

struct ShopUI_ServerVipItemData {
  virtual ~ShopUI_ServerVipItemData() = default;
  DESCRIBED(ShopUI_ServerVipItemData)
};

struct ShopUI_GetVipShopRefreshEvent_ServerVipRefreshData : ShopUI_ServerVipItemData {
  DESCRIBED(ShopUI_GetVipShopRefreshEvent_ServerVipRefreshData)
};

struct ShopUI_RefreshStatus {
  DESCRIBED(ShopUI_RefreshStatus)
};

struct ShopUI_VipItemList {
  DESCRIBED(ShopUI_VipItemList)
};
