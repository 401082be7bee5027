// The store of Jinli, and the official build, which logs in with the id of the device.
#pragma once

#include "channels/ZVSdkAdapter.h"

namespace QuvSP {

struct JinliUserData : SdkUserData {
  std::string userId;
  DESCRIBED(JinliUserData)
};

class JinliProxy : public ZVSdkAdapter, public PlatformInstance<JinliProxy> {
 public:
  static constexpr int SiteId = 501;
  static constexpr const char* channelId = YiJieChannelId::JinLi;

  std::shared_ptr<SdkApiData> OnNativeMessageReceived(const std::string& jstr) override;
  void OnCheckLoginResult(const ZVSdkServerUser& dt, const std::string& sresult) override;
  void SetFormCustomParameter(OrderForm& form) override;
  void SetPurchaseCustomParams(GetPurchaseInfoEvent& request) override;

 private:
  std::shared_ptr<JinliUserData> mUserData;  // the last login
  DESCRIBED(JinliProxy)
};

class OfficalProxy : public ZVSdkAdapter, public PlatformInstance<OfficalProxy> {
 public:
  static constexpr int SiteId = 300;
  static constexpr const char* channelId = YiJieChannelId::Offical;

  std::shared_ptr<SdkApiData> OnNativeMessageReceived(const std::string& jstr) override;
  void SetFormCustomParameter(OrderForm& form) override;
  void SetPurchaseCustomParams(GetPurchaseInfoEvent& request) override;

 private:
  std::shared_ptr<SdkUserData> mUserData;  // the last login; then with the id of the device
  DESCRIBED(OfficalProxy)
};

}  // namespace QuvSP
