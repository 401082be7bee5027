/*
 * Declares a buy request and a list request for the pet shop. Both expose their reply type under
 * the name ServerData, and the list request also exposes ShopItem.
 */
#pragma once

#include "net/ZVSnsEvent.h"

namespace QelPet {

// Declared ahead so that the aliases inside the events can name these types before they are
// defined.
struct SendBuyPetShopItemEvent_ServerData;
struct SendGetPetShopListEvent_ShopItem;

struct SendBuyPetShopItemEvent : ZVSnsEvent {
  using ServerData = SendBuyPetShopItemEvent_ServerData;
  DESCRIBED(SendBuyPetShopItemEvent)
};

struct SendBuyPetShopItemEvent_ServerData {
  DESCRIBED(SendBuyPetShopItemEvent_ServerData)
};

struct SendGetPetShopListEvent : ZVSnsEvent {
  // Nested here but an alias in the buy event, so the two ServerData names refer to unrelated
  // types.
  struct ServerData {
    DESCRIBED(ServerData)
  };
  using ShopItem = SendGetPetShopListEvent_ShopItem;
  DESCRIBED(SendGetPetShopListEvent)
};

struct SendGetPetShopListEvent_ShopItem {
  DESCRIBED(SendGetPetShopListEvent_ShopItem)
};

}  // namespace QelPet
