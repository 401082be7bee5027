// The stores of 360, Lenovo and UC.
#pragma once

#include "channels/ZVSdkAdapter.h"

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

  std::shared_ptr<SdkApiData> OnNativeMessageReceived(const std::string& jstr) override;
  void QuvCreateRole() override;
  void QuvEnterServer() override;
  void QuvRoleLevelup(int lv) override;
  void QuvExitServer() override;
  void OnCheckLoginResult(const ZVSdkServerUser& dt, const std::string& sresult) override;

 private:
  std::shared_ptr<QihooRoleData> mRoleData;  // made when it is first sent
  DESCRIBED(QihooProxy)
};

class LenovoProxy : public ZVSdkAdapter, public PlatformInstance<LenovoProxy> {
 public:
  static constexpr int SiteId = 501;
  static constexpr const char* channelId = YiJieChannelId::Lenovo;

  std::shared_ptr<SdkApiData> OnNativeMessageReceived(const std::string& jstr) override;
  void OnCheckLoginResult(const ZVSdkServerUser& dt, const std::string& sresult) override;
  DESCRIBED(LenovoProxy)
};

// Not to be confused with UCProxy, which uses the channel-aggregation SDK.
class UcProxy : public ZVSdkAdapter, public PlatformInstance<UcProxy> {
 public:
  static constexpr int SiteId = 501;
  static constexpr const char* channelId = YiJieChannelId::UC;

  std::shared_ptr<SdkApiData> OnNativeMessageReceived(const std::string& jstr) override;
  void OnCheckLoginResult(const ZVSdkServerUser& dt, const std::string& sresult) override;

 private:
  void GameLoginChange();  // the account was switched in the SDK
  DESCRIBED(UcProxy)
};

}  // namespace QuvSP
