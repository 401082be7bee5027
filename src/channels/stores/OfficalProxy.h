// The store of Jinli, and the official build, which logs in with the id of the device.
#pragma once

#include "channels/platform/ZVSdkAdapter.h"

namespace QuvSP {

struct JinliUserData : SdkUserData {
  std::string userId;
  DESCRIBED(JinliUserData)
};

// Both tell with each order who has logged in.
class UserIdAdapter : public ZVSdkAdapter {
 public:
  void SetFormCustomParameter(OrderForm& form) override;
  void SetPurchaseCustomParams(GetPurchaseInfoEvent& request) override;

 protected:
  virtual std::string UserId() const = 0;
  DESCRIBED(UserIdAdapter)
};

class JinliProxy : public UserIdAdapter, public PlatformInstance<JinliProxy> {
 public:
  static constexpr int SiteId = 501;
  static constexpr const char* channelId = YiJieChannelId::JinLi;

 protected:
  StoreRules Rules() const override { return {.checked = true}; }
  const Type& LoginType() const override { return typeOf<JinliUserData>(); }
  std::string UserId() const override;
  DESCRIBED(JinliProxy)
};

class OfficalProxy : public UserIdAdapter, public PlatformInstance<OfficalProxy> {
 public:
  static constexpr int SiteId = 300;
  static constexpr const char* channelId = YiJieChannelId::Offical;

 protected:
  std::string Account() override;  // the device, from here on
  std::string UserId() const override { return mLoginData->playerid; }
  DESCRIBED(OfficalProxy)
};

}  // namespace QuvSP
