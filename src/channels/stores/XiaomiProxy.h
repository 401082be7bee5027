// The stores of Xiaomi and Meizu.
#pragma once

#include "channels/platform/ZVSdkAdapter.h"

namespace QuvSP {

struct MeizuRoleData {
  std::string roleId, roleName, roleZone;
  // The zeros matter, since NewRole sets just roleLevel and roleVip among the numbers of this
  // record.
  int roleLevel = 0, roleTmTotal = 0, userTmTotal = 0, roleVip = 0, gangsFlag = 0;
  int rechargeTimes = 0, rechargeFlag = 0, rolePower = 0;
  DESCRIBED(MeizuRoleData)
};

// All of it is text, even the level, which is a number in MeizuRoleData; NewRole converts it.
struct XiaomiRoleData {
  std::string level, uid, nickName, serverId, serverName, zone, zoneName;
  DESCRIBED(XiaomiRoleData)
};

// What the login check says of the player.
struct XiaoMiSessionData {
  int errcode = 0;
  std::string errMsg;
  int adult = 0;  // 409: the player must prove the age
  int age = 0;
  DESCRIBED(XiaoMiSessionData)
};

class MeizuProxy : public ZVSdkAdapter, public PlatformInstance<MeizuProxy> {
 public:
  // XiaomiProxy has the same SiteId, so it is channelId that tells the two apart.
  static constexpr int SiteId = 501;
  static constexpr const char* channelId = YiJieChannelId::MeiZu;

  void OnCheckLoginResult(const ZVSdkServerUser& dt, const std::string& sresult) override;

 protected:
  // Rules that are not named here keep the defaults of StoreRules.
  StoreRules Rules() const override { return {.checked = true}; }
  Role NewRole() const override;
  DESCRIBED(MeizuProxy)
};

class XiaomiProxy : public ZVSdkAdapter, public PlatformInstance<XiaomiProxy> {
 public:
  static constexpr int SiteId = 501;
  static constexpr const char* channelId = YiJieChannelId::XiaoMi;

  void QuvLogin() override;  // after the answer to the user agreement
  // Goes straight to DoLogout, with no Call to the store made here first.
  void QuvLogout() override { DoLogout(); }
  void OnCheckLoginResult(const ZVSdkServerUser& dt, const std::string& sresult) override;

 protected:
  StoreRules Rules() const override {
    // Beyond the rule that Meizu has too, this store sets privacyButton and tellsNotice.
    return {.checked = true, .privacyButton = true, .tellsNotice = true};
  }
  Role NewRole() const override;
  DESCRIBED(XiaomiProxy)
};

}  // namespace QuvSP
