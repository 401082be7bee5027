// The store of Huawei. It wants to know the products, and its payments are reported to our service.
#pragma once

#include "channels/platform/ZVSdkAdapter.h"

namespace QuvSP {

struct HuaweiProductData : SdkProductData {
  std::string inAppPurchaseData, in_app_sign;
  DESCRIBED(HuaweiProductData)
};

class HuaweiProxy : public ZVSdkAdapter, public PlatformInstance<HuaweiProxy> {
 public:
  static constexpr int SiteId = 501;
  static constexpr const char* channelId = YiJieChannelId::HuaWei;

  void QuvEnterServer() override;
  void OnFileDownloadFinished(const std::string& fName, const std::optional<std::string>& text,
                              const std::optional<std::string>& bts, const Value& args) override;
  void OnHuaweiGameExit(bool ok);  // the answer to the dialog of the back key

 protected:
  StoreRules Rules() const override { return {.knownOnly = false, .backToLogin = true}; }
  void OnLoginFailed() override;
  void OnPay(const JsonValue& message) override;
  void OnBackKey() override;

 private:
  Routine Quit();
  DESCRIBED(HuaweiProxy)
};

}  // namespace QuvSP
