/*
 * Takes a purchase from the choice of a way to pay to the place where the player pays.
 * QuvStartSdkPay keeps the purchase and opens the choice, which sets mPayMode and then starts the
 * order. SetFormCustomParameter puts the chosen mode into the order's form, and QuvPay acts on the
 * description that comes back. The Android variant handles Alipay and WeChat itself and leaves
 * other modes to the base.
 */
#include "channels/platform/AUnknowPlatform.h"

#include "boot/start/AgreementManager.h"
#include "channels/payment/PayChoice.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "engine/device/NativeBridge.h"
#include "engine/web/Browser.h"
#include "game/AtHand.h"

using VqJson::JsonDataReflector;
using VqJson::RuntimeJSON;

namespace QuvSP {

DESCRIBE(IUnknowAdapter, IPlatform) {}

DESCRIBE(IUnknowAdapter::IUnknowInfo, PayDescInfo) {}

DESCRIBE(AUnknowPlatform, IUnknowAdapter) {}

PaySolutionList AUnknowPlatform::PaySolutions() {
  // A missing table gives null, which is not kept, so the next call tries again. Once there is a
  // list, even an empty one, it stays for the life of the store.
  if (!mSolutions) mSolutions = solutionsOfSite();
  return mSolutions;
}

void AUnknowPlatform::QuvInit(const Action& dlg) { IUnknowAdapter::QuvInit(dlg); }

// The reply to the order tells what went wrong, or where the player pays.
bool AUnknowPlatform::QuvPay(const std::string& /*orderId*/, const std::string& /*package_id*/,
                             const std::string& /*productId*/, const std::string& /*productName*/,
                             double /*productOrignalPrice*/, double /*productPrice*/,
                             const std::string& /*uid*/, const std::string& desc) {
  // No choice counts as IOSPay, which happens when the list of solutions was empty.
  const auto mode = mPayMode ? IAPMode(mPayMode->mode) : IAPMode::IOSPay;
  if (mode == IAPMode::IOSPay) {
    // In this mode the description is a message for the player; "none" means there is nothing to
    // show.
    if (desc != "none") showTip(desc);
    return false;
  }
  const bool onPage = mPayMode->open_mode == int(OpenMode::Web);
  // Only modes whose open_mode is Web (10) go on to a page. Alipay and WeChat stop here, since
  // AndroidActivityPlatform deals with them before it calls this method.
  if (mode == IAPMode::Abc0005 || mode == IAPMode::Abc0010 || !onPage) return false;
  const JsonValue json = RuntimeJSON::jsonDecode(desc);
  if (!json.map()) return false;
  const auto page =
      JsonDataReflector::Instance()->getCustomObjectFromJsonData<WebResponeData>(json);
  // The page opens only for code 0; any other code, or a reply that gives no record, opens
  // nothing.
  if (page && page->code == 0) Browser::open(page->h5);
  return false;
}

void AUnknowPlatform::QuvStartSdkPay(const std::string& package_id, const std::string& productId,
                                     const std::string& productName, double productOrignalPrice,
                                     double productPrice, const std::string& uid) {
  mLastInfo = std::make_shared<IUnknowInfo>();
  // Assigned through the base, whose six values are all that IUnknowInfo holds.
  static_cast<PayDescInfo&>(*mLastInfo) = {package_id,          productId,    productName,
                                           productOrignalPrice, productPrice, uid};
  // mLastInfo goes along by reference, since the choice may come much later; it is emptied when
  // the order starts. While there is no list of solutions, nothing is ordered.
  orderAfterChoice(*this, mLastInfo);
}

void AUnknowPlatform::SetFormCustomParameter(OrderForm& form) {
  // The mode is only replaced, never added: a form without one is left alone.
  if (!mPayMode || !form.contains("mode")) return;
  form["mode"] = std::to_string(mPayMode->mode);
  // With mode 251 chosen and a row whose channel_id is 7, the form carries mode "251" and
  // payChannelType "7". Without a row, payChannelType is not set here.
  if (const auto row = Conf::CnfIAPManager::Instance()->GetData(mPayMode->mode)) {
    form["payChannelType"] = std::to_string(row->channel_id);
  }
}

DESCRIBE(AndroidActivityPlatform, AUnknowPlatform) {}

bool AndroidActivityPlatform::QuvPay(const std::string& orderId, const std::string& package_id,
                                     const std::string& productId, const std::string& productName,
                                     double productOrignalPrice, double productPrice,
                                     const std::string& uid, const std::string& desc) {
  const auto mode = mPayMode ? IAPMode(mPayMode->mode) : IAPMode::IOSPay;
  if (mode == IAPMode::Abc0005) {
    // For Alipay the description is passed on unread; the activity gets it as its one argument.
    NativeBridge::call(NativeBridge::activity, "pay", {desc});
    return false;
  }
  if (mode != IAPMode::Abc0010) {
    return AUnknowPlatform::QuvPay(orderId, package_id, productId, productName, productOrignalPrice,
                                   productPrice, uid, desc);
  }
  const JsonValue json = RuntimeJSON::jsonDecode(desc);
  if (!json.map()) {
    Log::error("The reply to an order for WeChat cannot be read.");
    return false;
  }
  const auto pay = JsonDataReflector::Instance()->getCustomObjectFromJsonData<WxPayReq>(json);
  // The values travel without names, so their order is part of the agreement with the activity and
  // must match on both sides.
  NativeBridge::call(NativeBridge::activity, "wxPay",
                     {pay->appid, pay->partnerid, pay->prepayid, pay->package, pay->noncestr,
                      pay->timestamp, pay->sign});
  return false;
}

DESCRIBE(DevelopProxy, AUnknowPlatform) {}

void DevelopProxy::QuvInit(const Action& dlg) {
  AUnknowPlatform::QuvInit(dlg);
  // Set after the base has started, so 5 holds even if the base sets a value of its own.
  mRetryTimes = 5;
}

void DevelopProxy::ShowPrivacyPolicy() {
  // Does nothing as long as there is no agreement manager.
  if (AgreementManager* const agreement = AgreementManager::sInstance()) agreement->ShowPrivacy();
}

// The channels from here on inherit all their behaviour. Each has a line here besides its class in
// the header, where its SiteId stands.
DESCRIBE(IosPayProxy, AUnknowPlatform) {}

DESCRIBE(IosOstaroProxy, AUnknowPlatform) {}

DESCRIBE(IosKeku01Proxy, AUnknowPlatform) {}

DESCRIBE(IosQiyouProxy, AUnknowPlatform) {}

DESCRIBE(IosQiyou02Proxy, AUnknowPlatform) {}

DESCRIBE(IosQiyou03Proxy, AUnknowPlatform) {}

DESCRIBE(IosQiyou04Proxy, AUnknowPlatform) {}

DESCRIBE(IosQiyou05Proxy, AUnknowPlatform) {}

DESCRIBE(IosYzcooProxy, AUnknowPlatform) {}

DESCRIBE(IosYzcoo02Proxy, AUnknowPlatform) {}

}  // namespace QuvSP
