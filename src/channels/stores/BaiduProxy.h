// The store of Baidu. The player starts the login with a button of the login screen, and may switch
// the account in the SDK.
#pragma once

#include "channels/platform/ZVSdkAdapter.h"

namespace QuvSP {

class BaiduProxy : public ZVSdkAdapter, public PlatformInstance<BaiduProxy> {
 public:
  static constexpr int SiteId = 501;
  static constexpr const char* channelId = YiJieChannelId::BaiduYiDong;

  void QuvLogin() override {}
  void ShowAnnoucement() override;  // once
  void SetFormCustomParameter(OrderForm& form) override;

 protected:
  StoreRules Rules() const override { return {.initAgain = true, .tellsNotice = true}; }
  void OnLogin() override;

 private:
  bool mShowAd = false;  // the announcement was shown
  DESCRIBED(BaiduProxy)
};

}  // namespace QuvSP
