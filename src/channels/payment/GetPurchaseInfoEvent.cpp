/*
 * Fills the purchase requests and turns their replies into typed records. The setters add named
 * values to a request before it is sent; the Data methods read what RecvData holds afterwards.
 * Most replies are converted by recordOf alone, but the result of a payment needs a second pass
 * for its buildings. Records can be null, so callers check them before use.
 */
#include "channels/payment/GetPurchaseInfoEvent.h"

#include "boot/login/LocalStorageUtility.h"
#include "channels/platform/IPlatform.h"
#include "channels/stores/YsdkProxy.h"
#include "game/layouts/QELDataManager.h"
#include "game/objects/ObjectData.h"
#include "net/requests/Reply.h"
#include "shop/catalogue/ExchangeGiftConf.h"

namespace QuvSP {

DESCRIBE(ServerShopData) {
  FIELDS(code, gem, state, mail, res, items, heros, build_list, acc_collector, acc_training);
}

DESCRIBE(GetPurchaseInfoEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetPurchaseInfoEvent::SetPurchaseData(const std::string& award_id,
                                           const std::shared_ptr<ObjectData>& building) {
  // The award is always sent, while the building and the channel are added only when there is a
  // building and a current store.
  addJsonData("award_id", award_id);
  if (building) {
    // The backend gets a list even for one building: award_parameters holds build_list with a
    // single entry.
    const JsonList buildings{QELDataManager::DataToJson(*building)};
    addJsonData("award_parameters", JsonMap{{"build_list", buildings}});
  }
  if (IPlatform* const store = IPlatform::Current()) addJsonData("channel_id", store->ChannelId());
}

void GetPurchaseInfoEvent::SetYsdkParams(const std::shared_ptr<YsdkLoginData>& login) {
  // Without login data the request stays as it was, so the call can be made unconditionally.
  if (!login) return;
  addJsonData("player_id", login->playerid);
  addJsonData("platform", login->platform);
  addJsonData("pf", login->pf);
  addJsonData("pf_key", login->pf_key);
  addJsonData("payToken", login->payToken);
}

std::shared_ptr<GetPurchaseInfoEvent::ServerData> GetPurchaseInfoEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

DESCRIBE(GetPurchaseInfoEvent::ServerData) { FIELDS(code, msg, order); }

DESCRIBE(GetBuildExchangeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetBuildExchangeEvent::ServerData> GetBuildExchangeEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

DESCRIBE(GetBuildExchangeEvent::ServerData) { FIELDS(code, msg, exchange_list); }

}  // namespace QuvSP

DESCRIBE(NativePayNotifyEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<NativePayNotifyEvent::ServerData> NativePayNotifyEvent::Data() {
  const auto reply = recordOf<ServerData>(RecvData());
  // Without a record or a pay_result there is nothing to put buildings into; the caller gets the
  // reply as it is, possibly null.
  if (!reply || !reply->pay_result) return reply;
  // Buildings come as the entries of a layout, which have a reader of their own.
  auto& buildings = reply->pay_result->build_list;
  // Whatever the general conversion left here is dropped, so that no building appears twice or
  // half read.
  buildings.clear();
  // Back to the raw reply, because the layout reader needs the entries as JSON maps.
  const JsonValue goods = partOf(RecvData(), "pay_result");
  // If pay_result is no map, an empty value takes its place, and the list check below ends the
  // method with no buildings.
  const JsonValue entries = goods.map() ? goods.map()->get("build_list") : JsonValue();
  if (!entries.list()) return reply;
  for (const JsonValue& entry : *entries.list()) {
    if (!entry.map()) continue;
    // Entries that are no maps, or from which the reader makes nothing, are skipped, so the list
    // can be shorter than the one received.
    if (const auto building = QELDataManager::HashtableToData(*entry.map()))
      buildings.push_back(building);
  }
  return reply;
}

DESCRIBE(NativePayNotifyEvent::ServerData) { FIELDS(code, msg, pay_result); }

DESCRIBE(ClientPayLogEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void ClientPayLogEvent::SetCustomData(const std::string& product_code, const std::string& cash_code,
                                      const std::string& trade_id, CPayType type) {
  addJsonData("product_code", product_code);
  addJsonData("installed_device_id", ZVTools::LocalStorageUtility::Instance()->InstalledDeviceID());
  addJsonData("cash_code", cash_code);
  // Sent as a number: Before goes out as 1, Later as 2. Changing the enum's values changes what
  // the backend receives.
  addJsonData("type", int(type));
  addJsonData("trade_id", trade_id);
}

DESCRIBE_ENUM(ClientPayLogEvent::CPayType) { MEMBERS(None, Before, Later); }

DESCRIBE(GetWhiteListCurrencyCodesEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetWhiteListCurrencyCodesEvent::ServerData> GetWhiteListCurrencyCodesEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

DESCRIBE(GetWhiteListCurrencyCodesEvent::ServerData) { FIELDS(codes); }
