// The adapter of stores whose SDK is wrapped by native code: calls go to one target of the
// NativeBridge, answers come back as JSON to this node, which is therefore named after the class
// with
// "_" before it. What a login leads to is the rule of each store (BaiduProxy and the others).
//
// Every message of the SDK is passed on to the scripts.
#pragma once

#include "channels/IPlatform.h"
#include "channels/SdkApiData.h"
#include "channels/YiJieChannelId.h"

namespace QuvSP {

class ZVSdkAdapter : public IPlatform {
 public:
  using AdDlg = Delegate<void(const std::string& msg)>;

  PaySolutionList PaySolutions() override;
  void QuvInit(const Action& dlg) override;
  void QuvLogin() override { ZVSdkLogin(); }
  bool QuvPay(const std::string& orderId, const std::string& package_id,
              const std::string& productId, const std::string& productName,
              double productOrignalPrice, double productPrice, const std::string& uid,
              const std::string& desc) override;
  void SetFormCustomParameter(OrderForm& form) override;
  std::string ChannelId() override;  // as the SDK tells it

  virtual void ShowAnnoucement() {}
  virtual void OnUserAgreementResult(bool /*agree*/) {}
  // The SDK may want to know of them.
  virtual void QuvCreateRole() {}
  virtual void QuvEnterServer() {}
  virtual void QuvRoleLevelup(int /*lv*/) {}
  virtual void QuvExitServer() {}
  virtual void QuvLogout();
  virtual std::shared_ptr<SdkApiData> OnNativeMessageReceived(const std::string& jstr);
  virtual void OnLogoutReceived() { DoLogout(); }
  virtual void OnCheckLoginResult(const ZVSdkServerUser& /*dt*/, const std::string& /*sresult*/) {}
  virtual void OnFirstGameNoticeResult(int /*result*/) {}

  const std::string& Sdk();  // its target, see NativeBridge
  void ZVSdkLogin();
  void QuvSetRoleData(const std::string& jstr);
  void QuvSetRoleData(const ValueMap& data);
  void InitAd(const AdDlg& callback) { mAdDlg = callback; }  // told when an advertisement has ended
  void SetCheckLoginResult(const std::string& text);

 protected:
  static constexpr int cMaxRetryTimes = 30;  // failed logins that lead to another one

  // The answer of one login check.
  class CheckLoginHandler : public Object, public ZVTools::IFileDownload {
   public:
    explicit CheckLoginHandler(ZVSdkAdapter* adapter) : adapter_(adapter) {}
    void OnFileDownloadFinished(const std::string& fName, const std::optional<std::string>& text,
                                const std::optional<std::string>& bts, const Value& args) override;

   private:
    Ref<ZVSdkAdapter> adapter_;
  };

  void RequestCheckLoginResult(const std::shared_ptr<SdkUserData>& dt);
  void ZVSdkFirstGameNoticeResult(int result);
  void DoLogout();    // ends the game and asks for a restart
  void GameLogout();  // the account was switched in the SDK: back to the login

  bool mIsCpExit = false;  // the back key opens a dialog of the game, not of the SDK
  bool bLogined = false;   // a login was accepted; there are no payments before
  int mLoginFailures = 0;
  AdDlg mAdDlg;
  std::string mSdk;
  std::shared_ptr<SdkUserData> mRequestData;  // the login that is being checked
  std::shared_ptr<CheckLoginHandler> mLoginHandler;
  DESCRIBED(ZVSdkAdapter)
};

}  // namespace QuvSP
