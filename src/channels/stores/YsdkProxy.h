// The store of Tencent through the common native code. A login that an earlier run has left open is
// ended first, and our service is asked whether a payment has arrived.
#pragma once

#include "channels/platform/ZVSdkAdapter.h"

namespace QuvSP {

struct YsdkLoginData : SdkUserData {
  int platform = 0;
  std::string pf, pf_key, payToken;  // secrets, as the token is
  DESCRIBED(YsdkLoginData)
};

struct YsdkRoleData : SdkUserData {
  std::string roleId, roleName, zoneId, zoneName;
  DESCRIBED(YsdkRoleData)
};

struct YSdkPayData : SdkApiData {
  int platform = 0;
  std::string order, notifyUrl, player_id, pf, pf_key, payToken;
  int realSaveNum = 0, payChannel = 0, payState = 0, provideState = 0;
  std::string extendInfo;
  DESCRIBED(YSdkPayData)
};

struct YsdkPayResult {
  int code = 0;  // 0: it is paid
  std::string msg;
  DESCRIBED(YsdkPayResult)
};

class YsdkProxy : public ZVSdkAdapter, public PlatformInstance<YsdkProxy> {
 public:
  static constexpr int SiteId = 501;
  static constexpr const char* channelId = YiJieChannelId::Ysdk;

  void QuvInit(const Action& dlg) override;
  void QuvLogin() override;
  void SetPurchaseCustomParams(GetPurchaseInfoEvent& request) override;
  void SetFormCustomParameter(OrderForm& form) override;
  void OnLogoutReceived() override;

 protected:
  StoreRules Rules() const override {
    return {.initAgain = true, .privacyButton = true, .tellsNotice = true};
  }
  const Type& LoginType() const override { return typeOf<YsdkLoginData>(); }
  Role NewRole() const override;
  void OnLogin() override;
  void OnLoginFailed() override;
  void OnAccountSwitched() override {}
  void OnPay(const JsonValue& message) override;
  void OnBackKey() override;

 private:
  static constexpr const char* cYsdkLogoutKey = "AutoYsdkLogout";
  static constexpr int cYsdkMaxPayRetrys = 3;

  // A login has been started and not answered; this is remembered beyond the end of the program.
  void SetAutoLogoutFlag(bool bSet);
  void ClearAutoLogoutFlag();
  void CheckAutoLogoutFlag();
  std::shared_ptr<YsdkLoginData> Login() const;
  Routine ConfirmPay(std::shared_ptr<YSdkPayData> pay);
  DESCRIBED(YsdkProxy)
};

}  // namespace QuvSP
