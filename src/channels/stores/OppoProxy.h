// The stores of Oppo and Vivo.
#pragma once

#include "channels/platform/ZVSdkAdapter.h"

namespace QuvSP {

struct OppoUserData {
  std::string roleId, roleUpdateTime, roleName;
  int roleLevel = 0;
  std::string realmId, realmName, realmUnId, realmCreateTime, chapter;
  DESCRIBED(OppoUserData)
};

struct VivoRoleData {
  std::string roleId, roleName, roleLevel, serviceAreaID, serviceAreaName;
  DESCRIBED(VivoRoleData)
};

class OppoProxy : public ZVSdkAdapter, public PlatformInstance<OppoProxy> {
 public:
  static constexpr int SiteId = 501;
  static constexpr const char* channelId = YiJieChannelId::OPPO;

  void QuvLogin() override;  // half a second later
  void QuvLogout() override { Call("GameExit"); }

 protected:
  StoreRules Rules() const override {
    return {.initAgain = true, .backToLogin = true, .privacyButton = true};
  }
  Role NewRole() const override;
  DESCRIBED(OppoProxy)
};

class VivoProxy : public ZVSdkAdapter, public PlatformInstance<VivoProxy> {
 public:
  static constexpr int SiteId = 501;
  static constexpr const char* channelId = YiJieChannelId::Vivo;

  void QuvLogout() override { OnLogoutReceived(); }

 protected:
  StoreRules Rules() const override {
    return {.initAgain = true, .backToLogin = true, .privacyButton = true, .tellsNotice = true};
  }
  Role NewRole() const override;
  DESCRIBED(VivoProxy)
};

}  // namespace QuvSP
