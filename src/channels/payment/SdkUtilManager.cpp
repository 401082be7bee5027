/*
 * Posts an order to the order service and hands it to the callback once the request has succeeded.
 * RequestBuyInfo gathers the order from the purchase, the settings and the player, and Request
 * sends it as a form and waits. Both share mIsWaiting, which lets one order through at a time.
 */
#include "channels/payment/SdkUtilManager.h"

#include "boot/start/ServerConfig.h"
#include "core/logs/ZVGdb.h"
#include "engine/store/Codecs.h"
#include "engine/time/Routine.h"
#include "engine/web/Form.h"
#include "engine/web/WebRequest.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "net/requests/AssetsHelper.h"
#include "ui/windows/UISingletonManager.h"

using ZVTools::ZVGdb;

DESCRIBE(SdkUtilManager, Component) {}

static const PlatformConfig& settings() { return AssetsHelper::Instance()->SvConfig()->platformCf; }

SdkUtilManager* SdkUtilManager::Instance() {
  return UISingletonManager::Instance()->Singleton<SdkUtilManager>();
}

void SdkUtilManager::RequestBuyInfo(const std::string& goodsId, const std::string& goodsInfo,
                                    double amount, double paid_amount, const std::string& uid,
                                    const RequestCallBack& callback) {
  // A purchase refused here is not queued, and its callback is not called.
  if (mIsWaiting) {
    ZVGdb::L("Order sending...");
    return;
  }
  const auto order = std::make_shared<NdBuyInfo>();
  order->goods_info = goodsInfo;
  order->secure_code = settings().secure_code;
  // Made anew for every order, so two purchases of the same goods stay distinct.
  order->transaction_id = codec::guid();
  order->amount = amount;
  order->paid_amount = paid_amount;
  order->uid = uid;
  order->game_id = settings().appKey;
  order->package_id = goodsId;
  order->sku_unit = std::to_string(settings().sku_unit);
  order->site_id = std::to_string(ServerConfig::IntSiteID());
  order->custom_parameters = "uin=" + player().DT_ID;
  run(Request(order, callback));
}

// Order and callback are taken by value, because the routine outlives the call that started it.
Routine SdkUtilManager::Request(std::shared_ptr<NdBuyInfo> order, RequestCallBack callback) {
  Form form;
  // The form follows the type description: a field listed in FIELDS below is posted under its
  // member name, and one left out there is not sent.
  for (const Field& field : typeOf<NdBuyInfo>().fields) {
    form.add(field.name, field.get(order.get()).text());
  }
  mIsWaiting = true;
  const auto web = WebRequest::post(settings().order_url, form);
  web->send();
  co_await web->finished();
  // Cleared before the callback, which may therefore place the next order, and on failure too, so
  // that the player can try again.
  mIsWaiting = false;
  if (web->failed()) {
    // A failure is only logged; the callback hears nothing of it.
    ZVGdb::L("Order failed=>" + web->error());
  } else {
    callback(order);
  }
}

DESCRIBE(SdkUtilManager::NdBuyInfo) {
  FIELDS(goods_info, secure_code, transaction_id, amount, paid_amount, uid, game_id, package_id,
         sku_unit, site_id, custom_parameters);
}
