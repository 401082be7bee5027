/*
 * Describes the requests around a purchase and the typed records of their answers. An event
 * derives from ZVSnsEvent and names its api in the constant api_name; its Data method gives the
 * answer as a ServerData. In GetBuildExchangeEvent this is done by converting the received data
 * with recordOf. Part of the events live in QuvSP and the rest in the global namespace.
 */
#include "channels/GetPurchaseInfoEvent.h"

#include "api/Reply.h"

namespace QuvSP {

// The field names are used as they are spelled, heros and build_list included.
DESCRIBE(ServerShopData) {
  FIELDS(code, gem, state, mail, res, items, heros, build_list, acc_collector, acc_training);
}

// api_name is listed under CONSTANTS, apart from the FIELDS of the answer records.
DESCRIBE(GetPurchaseInfoEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetPurchaseInfoEvent::SetPurchaseData(const std::string& /*award_id*/,
                                           const std::shared_ptr<ObjectData>& /*building*/) {
  NOT_BUILT();
}

void GetPurchaseInfoEvent::SetYsdkParams(const std::shared_ptr<YsdkLoginData>& /*login*/) {
  NOT_BUILT();
}

std::shared_ptr<GetPurchaseInfoEvent::ServerData> GetPurchaseInfoEvent::Data() { NOT_BUILT(); }

DESCRIBE(GetPurchaseInfoEvent::ServerData) { FIELDS(code, msg, order); }

DESCRIBE(GetBuildExchangeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Converts the received data anew on each call and keeps no result here, so hold on to the pointer
// when reading several fields.
std::shared_ptr<GetBuildExchangeEvent::ServerData> GetBuildExchangeEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

DESCRIBE(GetBuildExchangeEvent::ServerData) { FIELDS(code, msg, exchange_list); }

}  // namespace QuvSP

// This event and those below are outside QuvSP, so callers name them without that namespace.
DESCRIBE(NativePayNotifyEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<NativePayNotifyEvent::ServerData> NativePayNotifyEvent::Data() { NOT_BUILT(); }

DESCRIBE(NativePayNotifyEvent::ServerData) { FIELDS(code, msg, pay_result); }

DESCRIBE(ClientPayLogEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void ClientPayLogEvent::SetCustomData(const std::string& /*product_code*/,
                                      const std::string& /*cash_code*/,
                                      const std::string& /*trade_id*/, CPayType /*type*/) {
  NOT_BUILT();
}

DESCRIBE_ENUM(ClientPayLogEvent::CPayType) { MEMBERS(None, Before, Later); }

DESCRIBE(GetWhiteListCurrencyCodesEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetWhiteListCurrencyCodesEvent::ServerData> GetWhiteListCurrencyCodesEvent::Data() {
  NOT_BUILT();
}

// Unlike the other ServerData records here, this one has neither code nor msg.
DESCRIBE(GetWhiteListCurrencyCodesEvent::ServerData) { FIELDS(codes); }
