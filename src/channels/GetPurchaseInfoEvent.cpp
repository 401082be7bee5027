#include "channels/GetPurchaseInfoEvent.h"

DESCRIBE(ClientPayLogEvent, ZVSnsEvent) {}

DESCRIBE_ENUM(ClientPayLogEvent::CPayType) { MEMBERS(); }

DESCRIBE(GetWhiteListCurrencyCodesEvent, ZVSnsEvent) {}

DESCRIBE(NativePayNotifyEvent, ZVSnsEvent) {}

namespace QuvSP {

DESCRIBE(GetBuildExchangeEvent, ZVSnsEvent) {}

DESCRIBE(GetPurchaseInfoEvent, ZVSnsEvent) {}

DESCRIBE(ServerShopData) {}

}  // namespace QuvSP
