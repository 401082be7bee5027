/*
 * Declares the shop and inventory requests as ZVSnsEvent types, with their result records nested
 * or aliased inside.
 */
#pragma once

#include "net/ZVSnsEvent.h"

/* Declared ahead because InvBuyHeroEvent names it in an alias before its definition follows below. */
struct InvBuyHeroEvent_HeroServerData;

struct BuyItemEvent : ZVSnsEvent {
  struct ShopData {
    DESCRIBED(ShopData)
  };
  DESCRIBED(BuyItemEvent)
};

struct GetAllItemsEvent : ZVSnsEvent {
  DESCRIBED(GetAllItemsEvent)
};

struct InvBuyBagEvent : ZVSnsEvent {
  DESCRIBED(InvBuyBagEvent)
};

struct InvBuyHeroEvent : ZVSnsEvent {
  using HeroServerData = InvBuyHeroEvent_HeroServerData;
  struct ResultData {
    DESCRIBED(ResultData)
  };
  DESCRIBED(InvBuyHeroEvent)
};

struct InvBuyHeroEvent_HeroServerData {
  DESCRIBED(InvBuyHeroEvent_HeroServerData)
};

struct SetItemEvent : ZVSnsEvent {
  DESCRIBED(SetItemEvent)
};
