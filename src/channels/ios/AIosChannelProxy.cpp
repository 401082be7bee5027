/*
 * Takes a purchase from the player's choice of payment to the native payment call. QuvStartSdkPay
 * keeps the purchase and hands it to the choice and the order; the chosen mPayMode then shapes the
 * order form and selects the native function in QuvPay. The answer of the payment is only logged.
 */
#include "channels/ios/AIosChannelProxy.h"

#include "channels/payment/PayChoice.h"
#include "core/logs/ZVGdb.h"
#include "engine/device/NativeBridge.h"
#include "engine/object/Node.h"

namespace QuvSP {

DESCRIBE(AIosChannelProxy, IPlatform) { HANDLERS(OnPayResult); }

PaySolutionList AIosChannelProxy::PaySolutions() {
  // Looked up on first use and kept; an empty result is looked up again next time.
  if (!mSolutions) mSolutions = solutionsOfSite();
  return mSolutions;
}

bool AIosChannelProxy::QuvPay(const std::string& /*orderId*/, const std::string& /*package_id*/,
                              const std::string& productId, const std::string& productName,
                              double /*productOrignalPrice*/, double productPrice,
                              const std::string& /*uid*/, const std::string& desc) {
  ZVTools::ZVGdb::L(fmt::format("AndroidPay=>{},name=>{},price=>{},site_id=>{}", productId,
                                productName, productPrice, ServerConfig::IntSiteID()));
  const int mode = mPayMode ? mPayMode->mode : 0;
  // Modes from Abc251 upwards belong to the aggregator and Abc0005 to Alipay. With any other mode
  // no native call is made.
  const bool aggregated = mode >= int(IAPMode::Abc251);
  if (!aggregated && mode != int(IAPMode::Abc0005)) return false;
  mSdk = NativeBridge::call("IpaynowSdkProxy", "Instance").text();
  // The aggregator is initialised once, before its first payment. The flag is not touched by an
  // Alipay payment, since the left side already ends the condition.
  if (aggregated && !std::exchange(mIsUnknowInited, true)) NativeBridge::call(mSdk, "init");
  NativeBridge::call(mSdk, aggregated ? "ipaynow" : "alipay", {node().name, "OnPayResult", desc});
  return false;
}

void AIosChannelProxy::QuvStartSdkPay(const std::string& package_id, const std::string& productId,
                                      const std::string& productName, double productOrignalPrice,
                                      double productPrice, const std::string& uid) {
  // A new record for each purchase, so one still held by an earlier choice is not overwritten.
  mPayInfo = std::make_shared<PayDescInfo>();
  *mPayInfo = {package_id, productId, productName, productOrignalPrice, productPrice, uid};
  orderAfterChoice(*this, mPayInfo);
}

// The order service knows the aggregator by one mode, and its ways to pay by their channel.
void AIosChannelProxy::SetFormCustomParameter(OrderForm& form) {
  // The same limit as in QuvPay; the two must change together, or the order would name another way
  // to pay than the call.
  if (!mPayMode || mPayMode->mode < int(IAPMode::Abc251)) return;
  form["mode"] = std::to_string(int(IAPMode::Abc250));
  // Without a row for the mode the form carries the shared mode alone.
  if (const auto row = Conf::CnfIAPManager::Instance()->GetData(mPayMode->mode)) {
    form["payChannelType"] = std::to_string(row->channel_id);
  }
}

void AIosChannelProxy::OnPayResult(const std::string& text) {
  ZVTools::ZVGdb::L("OnPayResult=" + text);
}

DESCRIBE(IOSChannelQelProxy, AIosChannelProxy) {}

DESCRIBE(IOSChannelQuvProxy, AIosChannelProxy) {}

DESCRIBE(IOSChannelPlovaProxy, AIosChannelProxy) {}

}  // namespace QuvSP
