/*
 * Pays in one routine: it posts the whole order to the game's service, waits for the answer, and
 * then hands the same values to the store's activity along with the creation time and md5 from
 * that answer. PostOrder does not fit, since the fields differ and the reply has contents to be
 * read. Any failure on the way ends the routine without a word to the caller.
 */
#include "channels/older_stores/MzGameProxy.h"

#include "boot/start/ServerConfig.h"
#include "core/json/RuntimeJSON.h"
#include "engine/store/Codecs.h"
#include "engine/time/Routine.h"
#include "engine/web/Form.h"
#include "engine/web/WebRequest.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "net/requests/AssetsHelper.h"

DESCRIBE(MzGameProxy, OldStoreProxy) {}

void MzGameProxy::startPay(const std::string& goodsId, const std::string& goodsInfo,
                           double /*amount*/, double paid_amount, const std::string& uid) {
  // Pay takes its arguments by value, so the routine has copies of its own that last beyond this
  // call and through the wait.
  run(Pay(goodsId, goodsInfo, paid_amount, uid));
}

// The service signs the order; the store checks all of it.
Routine MzGameProxy::Pay(std::string goodsId, std::string goodsInfo, double price,
                         std::string uid) {
  // With a count of one, the price of a piece and the total are equal, and both are sent as paid.
  // Another count would need a total of its own.
  constexpr int count = 1, payType = 0;
  const char* const unit = "份";
  const char* const userInfo = "ok";
  const PlatformConfig& settings = AssetsHelper::Instance()->SvConfig()->platformCf;
  // The price becomes text just once, so that the form and the call to the store carry the same
  // characters.
  const std::string orderId = codec::guid().substr(0, 31), paid = text::number(price);
  const std::string account = player().DT_ID;
  Form form;
  form.add("app_id", settings.appKey)
      .add("buy_amount", count)
      .add("cp_order_id", orderId)
      .add("pay_type", payType)
      .add("product_body", goodsInfo)
      .add("product_id", goodsId)
      .add("product_per_price", paid)
      .add("product_subject", goodsInfo)
      .add("product_unit", unit)
      .add("total_price", paid)
      .add("uid", account)
      .add("user_info", userInfo)
      .add("game_uid", uid)
      .add("sku_unit", settings.sku_unit)
      .add("site_id", int(settings.site_id))
      .add("custom_parameters", "uin=" + account);
  const auto web = WebRequest::post(settings.order_url, form);
  web->send();
  co_await web->finished();
  if (web->failed()) co_return;
  const JsonValue answer = VqJson::RuntimeJSON::jsonDecode(web->text());
  // An answer that is no JSON object gives a null map, which must be tested before the code is
  // read.
  const JsonMap* const order = answer.map();
  if (!order || order->get("code") != Value("0")) co_return;
  // The values go by position, so their order is part of the agreement with the native code.
  // Description and price each appear twice on purpose of that order.
  CallActivity("startPay",
               {goodsId, orderId, count, userInfo, paid, goodsInfo, goodsInfo, unit,
                settings.appKey, account, paid, order->get("create_time").as<std::int64_t>(),
                payType, order->get("md5").text(), "md5"});
}
