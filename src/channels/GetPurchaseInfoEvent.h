/*
 * Declares the purchase events, which share the base ZVSnsEvent, and the shop data, which is a
 * plain record.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct ClientPayLogEvent : ZVSnsEvent {
  // The fixed underlying type makes any int a valid value after a cast.
  enum class CPayType : int {};
  DESCRIBED(ClientPayLogEvent)
};

struct GetWhiteListCurrencyCodesEvent : ZVSnsEvent {
  DESCRIBED(GetWhiteListCurrencyCodesEvent)
};

struct NativePayNotifyEvent : ZVSnsEvent {
  DESCRIBED(NativePayNotifyEvent)
};

namespace QuvSP {

// Lives in QuvSP, unlike NativePayNotifyEvent above.
struct GetBuildExchangeEvent : ZVSnsEvent {
  DESCRIBED(GetBuildExchangeEvent)
};

struct GetPurchaseInfoEvent : ZVSnsEvent {
  DESCRIBED(GetPurchaseInfoEvent)
};

struct ServerShopData {
  DESCRIBED(ServerShopData)
};

}  // namespace QuvSP
