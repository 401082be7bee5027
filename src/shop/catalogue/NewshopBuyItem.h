#pragma once

#include "net/BaseServerData.h"
#include "net/ZVSnsEvent.h"

namespace Conf {

struct NewshopBuyItem_ServerNewShopData;

struct NewshopBuyItem : ZVSnsEvent {
  using ServerNewShopData = NewshopBuyItem_ServerNewShopData;
  DESCRIBED(NewshopBuyItem)
};

struct NewshopBuyItem_ServerNewShopData : QuvData::BaseServerData {
  DESCRIBED(NewshopBuyItem_ServerNewShopData)
};

struct NewshopBuyVipItem : ZVSnsEvent {
  DESCRIBED(NewshopBuyVipItem)
};

struct NewshopBuyVipPet : NewshopBuyVipItem {
  DESCRIBED(NewshopBuyVipPet)
};

}  // namespace Conf
