// The store of Tencent through the common native code. A login that an earlier run has left open is
// ended first, and our service is asked whether a payment has arrived.
#pragma once

#include "channels/ZVSdkAdapter.h"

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
  std::shared_ptr<SdkApiData> OnNativeMessageReceived(const std::string& jstr) override;
  void SetPurchaseCustomParams(GetPurchaseInfoEvent& request) override;
  void SetFormCustomParameter(OrderForm& form) override;
  void QuvCreateRole() override;
  void QuvEnterServer() override;
  void QuvRoleLevelup(int lv) override;
  void ShowPrivacyPolicy() override;
  void OnFirstGameNoticeResult(int result) override;
  void OnLogoutReceived() override;
  void SetYsdkPayResult(const std::string& text);

 private:
  static constexpr const char* cYsdkLogoutKey = "AutoYsdkLogout";
  static constexpr int cYsdkMaxPayRetrys = 3;

  // The answer to one question about a payment.
  class CheckPayHandler : public Object, public ZVTools::IFileDownload {
   public:
    explicit CheckPayHandler(YsdkProxy* adapter) : adapter_(adapter) {}
    void OnFileDownloadFinished(const std::string& fName, const std::optional<std::string>& text,
                                const std::optional<std::string>& bts, const Value& args) override;

   private:
    Ref<YsdkProxy> adapter_;
  };

  // A login has been started and not answered; this is remembered beyond the end of the program.
  void SetAutoLogoutFlag(bool bSet);
  void ClearAutoLogoutFlag();
  void CheckAutoLogoutFlag();
  void RequestPayResult(const std::shared_ptr<YSdkPayData>& dt);
  Routine LaterGetPayResult(float delay);

  std::shared_ptr<YsdkLoginData> mLoginData;  // the last one
  std::shared_ptr<YsdkRoleData> mUser;
  std::shared_ptr<YSdkPayData> mRequestPay;  // the payment that is asked about
  std::shared_ptr<CheckPayHandler> mPayHandler;
  int mYsdkPayRetry = 0;
  DESCRIBED(YsdkProxy)
};

}  // namespace QuvSP
