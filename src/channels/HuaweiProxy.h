// The store of Huawei. It wants to know the products, and its payments are reported to our service.
#pragma once

#include "channels/ZVSdkAdapter.h"

namespace QuvSP {

struct HuaweiProductData : SdkProductData {
  std::string inAppPurchaseData, in_app_sign;
  DESCRIBED(HuaweiProductData)
};

class HuaweiProxy : public ZVSdkAdapter, public PlatformInstance<HuaweiProxy> {
 public:
  static constexpr int SiteId = 501;
  static constexpr const char* channelId = YiJieChannelId::HuaWei;

  void QuvInit(const Action& dlg) override;
  void QuvEnterServer() override;
  std::shared_ptr<SdkApiData> OnNativeMessageReceived(const std::string& jstr) override;
  void OnFileDownloadFinished(const std::string& fName, const std::optional<std::string>& text,
                              const std::optional<std::string>& bts, const Value& args) override;
  void OnHuaweiGameExit(bool ok);  // the answer to the dialog of the back key
  DESCRIBED(HuaweiProxy)
};

}  // namespace QuvSP
