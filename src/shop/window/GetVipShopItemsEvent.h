// The shops whose goods change from time to time: for VIPs, and for pet coins.
#pragma once

#include "game/player/ServerResData.h"
#include "net/requests/ZVSnsEvent.h"

namespace Conf {
struct VipShopItemConf;
}  // namespace Conf

namespace EWarEvent {
struct Data;
}  // namespace EWarEvent

struct ShopUI_RefreshStatus {
  int refresh_count = 0;
  ServerResData refresh_price;
  int nextRefreshTime = 0;
  DESCRIBED(ShopUI_RefreshStatus)
};

// One shop's goods. The index and the time stand once for the list, and ReadList copies them into
// each row, so a row can be used away from its list.
struct ShopUI_VipItemList {
  int vip_shop_index = 0;
  int next_refresh_time = 0;
  std::vector<std::shared_ptr<Conf::VipShopItemConf>> item_list;
  DESCRIBED(ShopUI_VipItemList)
};

struct ShopUI_ServerVipItemData {
  int code = 0;
  std::shared_ptr<ShopUI_RefreshStatus> refresh_status;
  std::vector<std::shared_ptr<ShopUI_VipItemList>> items;

  // The refresh reply derives from this record, so the destructor is virtual.
  virtual ~ShopUI_ServerVipItemData() = default;
  DESCRIBED(ShopUI_ServerVipItemData)
};

// The usual list reply with res added, so code that shows the goods can take either record.
struct ShopUI_GetVipShopRefreshEvent_ServerVipRefreshData : ShopUI_ServerVipItemData {
  ServerResData res;
  DESCRIBED(ShopUI_GetVipShopRefreshEvent_ServerVipRefreshData)
};

class ShopUI_GetVipShopItemsEvent : public ZVSnsEvent {
 public:
  void encode() override;
  const std::shared_ptr<ShopUI_ServerVipItemData>& Data();

 protected:
  // Not a constant, because the pet class puts its own name here. encode reads it when the request
  // is written, after the constructors have run.
  std::string mApiName = "newshop.getVipItem";

 private:
  // Null until Data is first called. Data returns a reference to this member, which holds only as
  // long as the event lives.
  std::shared_ptr<ShopUI_ServerVipItemData> mData;
  DESCRIBED(ShopUI_GetVipShopItemsEvent)
};

class ShopUI_GetVipShopPetsEvent : public ShopUI_GetVipShopItemsEvent {
 public:
  // The body runs after the base class has set its default, so this name is the one that stays.
  ShopUI_GetVipShopPetsEvent() { mApiName = "pet.getPetShop"; }
  DESCRIBED(ShopUI_GetVipShopPetsEvent)
};

class ShopUI_GetVipShopRefreshEvent : public ZVSnsEvent {
 public:
  using ServerVipRefreshData = ShopUI_GetVipShopRefreshEvent_ServerVipRefreshData;

  void encode() override;
  const std::shared_ptr<ServerVipRefreshData>& Data();

 protected:
  std::string mApiName = "newshop.refreshVipItem";

 private:
  std::shared_ptr<ServerVipRefreshData> mData;
  DESCRIBED(ShopUI_GetVipShopRefreshEvent)
};

class ShopUI_GetVipShopPetRefreshEvent : public ShopUI_GetVipShopRefreshEvent {
 public:
  ShopUI_GetVipShopPetRefreshEvent() { mApiName = "pet.refreshPetShopItem"; }
  DESCRIBED(ShopUI_GetVipShopPetRefreshEvent)
};
