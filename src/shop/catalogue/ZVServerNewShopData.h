#pragma once

#include "net/BaseServerData.h"
#include "net/ZVSnsEvent.h"

namespace QuvData {

struct GetHeroSoulItemEvent : ZVSnsEvent {
  DESCRIBED(GetHeroSoulItemEvent)
};

struct GetSkinShopItemEvent : ZVSnsEvent {
  DESCRIBED(GetSkinShopItemEvent)
};

struct ZVServerNewShopData : BaseServerData {
  DESCRIBED(ZVServerNewShopData)
};

}  // namespace QuvData
