// The store of Baidu. The player starts the login with a button of the login screen.
#pragma once

#include "channels/ZVSdkAdapter.h"

namespace QuvSP {

class BaiduProxy : public ZVSdkAdapter, public PlatformInstance<BaiduProxy> {
 public:
  static constexpr int SiteId = 501;
  static constexpr const char* channelId = YiJieChannelId::BaiduYiDong;

  void QuvLogin() override {}
  std::shared_ptr<SdkApiData> OnNativeMessageReceived(const std::string& jstr) override;
  void ShowAnnoucement() override;
  void SetFormCustomParameter(OrderForm& form) override;
  void OnFirstGameNoticeResult(int result) override;

 private:
  std::shared_ptr<SdkUserData> mLoginData;  // the last one
  bool mShowAd = false;                     // the announcement was shown
  DESCRIBED(BaiduProxy)
};

}  // namespace QuvSP
