#include "api/BuyItemEvent.h"

DESCRIBE(BuyItemEvent, ZVSnsEvent) {}

DESCRIBE(BuyItemEvent::ShopData) {}

DESCRIBE(GetAllItemsEvent, ZVSnsEvent) {}

DESCRIBE(InvBuyBagEvent, ZVSnsEvent) {}

DESCRIBE(InvBuyHeroEvent, ZVSnsEvent) {}

DESCRIBE(InvBuyHeroEvent::ResultData) {}

DESCRIBE(InvBuyHeroEvent_HeroServerData) {}

DESCRIBE(SetItemEvent, ZVSnsEvent) {}
