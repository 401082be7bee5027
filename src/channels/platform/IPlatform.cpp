/*
 * Holds the current channel adapter and takes a purchase from order to payment. QuvStartSdkPay
 * builds an order and its form, postOrder posts it with retries, and OnFileDownloadFinished turns
 * the reply into the last argument of QuvPay, which adapters override. QuvStartSdkPayV2 lets the
 * backend make the order, and processPay posts once and wants a bare "ok"; both end in QuvPay too.
 * QuvInit or SetUp has to run first, as they fill the slot that Current() reads.
 */
#include "channels/platform/IPlatform.h"

#include "boot/login/LocalStorageUtility.h"
#include "boot/start/ServerConfig.h"
#include "channels/payment/GetPurchaseInfoEvent.h"
#include "core/files/ZVCryptographyHelper.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "engine/object/Node.h"
#include "engine/store/Codecs.h"
#include "engine/time/Routine.h"
#include "engine/web/Form.h"
#include "engine/web/WebRequest.h"
#include "game/AtHand.h"
#include "game/objects/ObjectData.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/requests/AssetsHelper.h"
#include "net/session/SnsGlobal.h"

namespace QuvSP {

DESCRIBE(IPlatform, Component, ZVTools::IFileDownload) {}

Ref<IPlatform> IPlatform::Current() { return *live<IPlatform>; }

// Names the adapter that still holds the slot, so it has to be called before the slot is
// overwritten, and only while the slot is filled.
static void tellOfPresent(const char* step) {
  const IPlatform* const present = *live<IPlatform>;
  Log::error("{} I have a platform proxy = {} ({})", step, present->node().name,
             present->type().name);
}

static const PlatformConfig& settings() { return AssetsHelper::Instance()->SvConfig()->platformCf; }

void IPlatform::QuvInit(const Action& dlg) {
  // Another adapter in the slot is logged and then replaced; initialising the same one again is
  // silent.
  if (*live<IPlatform> && live<IPlatform>->get() != this) tellOfPresent("QuvInit");
  *live<IPlatform> = this;
  // Kept as well as called, because an adapter may run it again later; ZVSdkAdapter does so on an
  // "Init" message.
  mInitDlg = dlg;
  mInitDlg();
}

void IPlatform::SetUp() {
  // Unlike QuvInit this also logs when the slot already holds this same adapter.
  if (*live<IPlatform>) tellOfPresent("SetUp");
  *live<IPlatform> = this;
}

// Without a store login the device id serves as the account, sent one second later.
void IPlatform::QuvLogin() { run(LoginResult(1)); }

Routine IPlatform::LoginResult(float delay) {
  co_await seconds(delay);
  SnsGlobal::instance()->Get91PassPort(ZVTools::LocalStorageUtility::Instance()->DeviceID());
}

bool IPlatform::QuvPay(const std::string& /*orderId*/, const std::string& /*package_id*/,
                       const std::string& /*productId*/, const std::string& /*productName*/,
                       double /*productOrignalPrice*/, double /*productPrice*/,
                       const std::string& /*uid*/, const std::string& /*desc*/) {
  // The base has no store to pay in; adapters override this to pass the payment on.
  return false;
}

static void failOrder(IPlatform& store, const OrderData& order) {
  store.OnCreateOrderFailed();
  showTip(text::format(Conf::LangMappingKeys::MSG_PURCHASEFAILD(), {order.productName}));
}

// Each order has a request of its own: a second purchase must not get the reply to the first.
static Routine postOrder(IPlatform& store, std::shared_ptr<Form> form,
                         std::shared_ptr<OrderData> order, int attempts) {
  // Every attempt posts the same form, so the transaction_id stays the same across retries. The
  // wait grows with the attempt: with attempts = 3 it waits 1 s, then 2 s, and the third failure
  // ends in failOrder. With 0 the comparison below never holds and it goes on until a request
  // succeeds.
  const std::string url = settings().order_url;
  for (int attempt = 1;; ++attempt) {
    const auto web = WebRequest::post(url, *form);
    web->send();
    co_await web->finished();
    if (!web->failed()) {
      // The order travels along as the argument, so the handler pays for the order this request
      // was made for.
      store.OnFileDownloadFinished(url, web->text(), web->body(), Value::from(order));
      co_return;
    }
    // Missing text and body mark a failed attempt. The handler only logs it, since the purchase is
    // not lost until the attempts run out.
    store.OnFileDownloadFinished(url, std::nullopt, std::nullopt, Value::from(order));
    if (attempt == attempts) break;
    co_await seconds(static_cast<float>(attempt));
  }
  failOrder(store, *order);
}

void IPlatform::QuvStartSdkPay(const std::string& package_id, const std::string& productId,
                               const std::string& productName, double productOrignalPrice,
                               double productPrice, const std::string& uid) {
  // Shared, because the routine goes on using the order and the form after this method has
  // returned.
  const auto order = std::make_shared<OrderData>();
  order->orderId = codec::guid();
  order->package_id = package_id;
  order->productId = productId;
  order->productName = productName;
  order->amount = productOrignalPrice;
  order->paid_amount = productPrice;
  order->uid = uid;
  const auto form =
      NewOrderForm(order->orderId, package_id, productId, productOrignalPrice, productPrice, uid);
  run(postOrder(*this, form, order, mRetryTimes));
}

std::shared_ptr<Form> IPlatform::NewOrderForm(const std::string& orderId,
                                              const std::string& package_id,
                                              const std::string& product_id, double amount,
                                              double paid_amount, const std::string& uid) {
  OrderForm fields;
  fields["transaction_id"] = orderId;
  fields["amount"] = text::number(amount);
  fields["paid_amount"] = text::number(paid_amount);
  fields["uid"] = uid;
  fields["game_id"] = settings().appKey;
  fields["package_id"] = package_id;
  fields["product_id"] = product_id;
  fields["sku_unit"] = std::to_string(settings().sku_unit);
  fields["site_id"] = std::to_string(ServerConfig::IntSiteID());
  fields["custom_parameters"] = "uin=" + player().DT_ID;
  fields["plat"] = "android";
  // The mode is sent only when the player has chosen a way to pay.
  if (mPayMode) fields["mode"] = std::to_string(mPayMode->mode);
  // Comes after the standard fields and before the form is built, so that an adapter can replace a
  // value as well as add one; each name is then sent once.
  SetFormCustomParameter(fields);
  const auto form = std::make_shared<Form>();
  for (const auto& [name, value] : fields) form->add(name, value);
  return form;
}

// An enciphered reply as plain text, others as they are; none when it cannot be deciphered.
static std::optional<std::string> plainReply(const std::string& reply) {
  // Text that is not a JSON object, such as "ok", is returned unchanged. So is an object without
  // sealed data: {"code":0,"data":""} fails the test for empty data and passes through as it
  // stands.
  const JsonValue json = VqJson::RuntimeJSON::jsonDecode(reply);
  if (!json.map()) return reply;
  const auto sealed =
      VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<IPlatform::AesData>(json);
  if (!sealed || sealed->code != 0 || sealed->data.empty()) return reply;
  try {
    auto& cipher = *ZVTools::ZVCryptographyHelper::Instance();
    // The token has to be set before deciphering, as it is the initialisation vector for this
    // data.
    cipher.SetAesToken(sealed->token);
    bool failed = false;
    const std::string plain = cipher.DecCryptography(sealed->data, &failed);
    // Failure can show as the flag or as an exception; both end in none, so enciphered text never
    // reaches QuvPay.
    if (!failed) return plain;
  } catch (const std::exception& error) {
    Log::error("the reply to an order cannot be deciphered: {}", error.what());
  }
  return std::nullopt;
}

void IPlatform::OnFileDownloadFinished(const std::string& fName,
                                       const std::optional<std::string>& text,
                                       const std::optional<std::string>& bts, const Value& args) {
  // No body means that the request failed. The order is not given up here, because postOrder may
  // still try again.
  if (!bts) {
    Log::error("Create order failed!");
    return;
  }
  const auto order = args.as<std::shared_ptr<OrderData>>();
  const std::optional<std::string> desc = plainReply(text.value_or(""));
  if (!desc) {
    // A reply did arrive, so postOrder will not retry; the order has to be failed here.
    if (order) failOrder(*this, *order);
    return;
  }
  // Without an order in the arguments nothing is paid, but mDownloadDlg still gets the text.
  if (order) {
    QuvPay(order->orderId, order->package_id, order->productId, order->productName, order->amount,
           order->paid_amount, order->uid, *desc);
  }
  mDownloadDlg(fName, *desc);
}

void IPlatform::QuvStartSdkPayV2(const std::string& award_id,
                                 const std::shared_ptr<ObjectData>& data) {
  const auto request = std::make_shared<GetPurchaseInfoEvent>();
  request->SetPurchaseData(award_id, data);
  SetPurchaseCustomParams(*request);
  askBackendForAnyAnswer(this, request, [this](const auto& answered) {
    const auto reply = answered->Data();
    // An absent reply ends the purchase without a tip; a code other than 0 shows the backend's
    // message with the code.
    if (!reply) return;
    if (reply->code != 0)
      return showTip(
          fmt::format("{},code={}", Conf::LangMappingKeys::GetStringEx(reply->msg), reply->code));
    if (const auto& order = reply->order) {
      QuvPay(order->orderId, order->package_id, order->productId, order->productName, order->amount,
             order->paid_amount, order->uid, order->desc);
    }
  });
}

Routine IPlatform::processPay(std::string package_id, std::string productId,
                              std::string productName, double productOrignalPrice,
                              double productPrice, std::string uid) {
  // The parameters are copies, since the routine outlives the call. There is one attempt only, and
  // any text but exactly "ok" counts as a refusal.
  const std::string orderId = codec::guid();
  const auto form =
      NewOrderForm(orderId, package_id, productId, productOrignalPrice, productPrice, uid);
  const auto web = WebRequest::post(settings().order_url, *form);
  web->send();
  co_await web->finished();
  if (!web->failed() && web->text() == "ok") {
    QuvPay(orderId, package_id, productId, productName, productOrignalPrice, productPrice, uid,
           "ok");
  } else {
    showTip(web->text());
  }
}

DESCRIBE(IPlatform::AesData) { FIELDS(token, data, code); }

DESCRIBE(VQPlatform, IPlatform) {}

}  // namespace QuvSP
