// The stores of 360, Lenovo and UC.
#pragma once

#include "channels/platform/ZVSdkAdapter.h"

namespace QuvSP {

struct QihooUserData {
  std::string id, name, avatar;
  DESCRIBED(QihooUserData)
};

// What the login check says of the account.
struct QihooOpenIdData {
  std::string status;
  std::shared_ptr<QihooUserData> data;
  DESCRIBED(QihooOpenIdData)
};

struct QihooRoleData {
  std::string type;  // the event
  int zoneid = 0;
  std::string zonename, roleid, rolename;
  std::string professionid = "无", profession = "无", gender = "无";
  int rolelevel = 0, power = 0, vip = 0;
  std::string balance = "0";
  int partyid = 0;
  std::string partyname = "无";
  int partyroleid = 0;
  std::string partyrolename = "无", friendlist = "无";
  DESCRIBED(QihooRoleData)
};

class QihooProxy : public ZVSdkAdapter, public PlatformInstance<QihooProxy> {
 public:
  static constexpr int SiteId = 501;
  static constexpr const char* channelId = YiJieChannelId::Qihoo360;

  void QuvExitServer() override { SendRole("exitServer"); }
  void OnCheckLoginResult(const ZVSdkServerUser& dt, const std::string& sresult) override;

 protected:
  StoreRules Rules() const override {
    return {.knownOnly = false, .checked = true, .initAgain = true, .backToLogin = true};
  }
  Role NewRole() const override;
  DESCRIBED(QihooProxy)
};

class LenovoProxy : public ZVSdkAdapter, public PlatformInstance<LenovoProxy> {
 public:
  static constexpr int SiteId = 501;
  static constexpr const char* channelId = YiJieChannelId::Lenovo;

 protected:
  StoreRules Rules() const override { return {.checked = true}; }
  DESCRIBED(LenovoProxy)
};

// Not to be confused with UCProxy, which uses the channel-aggregation SDK.
class UcProxy : public ZVSdkAdapter, public PlatformInstance<UcProxy> {
 public:
  static constexpr int SiteId = 501;
  static constexpr const char* channelId = YiJieChannelId::UC;

 protected:
  StoreRules Rules() const override {
    return {.knownOnly = false, .checked = true, .initAgain = true};
  }
  void OnLoginFailed() override { RetryLogin(); }  // whoever has logged in stays
  void OnAccountSwitched() override;
  DESCRIBED(UcProxy)
};

}  // namespace QuvSP
