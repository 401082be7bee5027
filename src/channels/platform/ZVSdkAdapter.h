// The adapter of stores whose SDK is wrapped by native code: calls go to one target of the
// NativeBridge, answers come back as JSON to this node, which is therefore named after the class
// with "_" before it. A store tells by its StoreRules how it differs from the others, and overrides
// only what no rule says.
//
// Every message of the SDK is passed on to the scripts.
#pragma once

#include "channels/aggregation/YiJieChannelId.h"
#include "channels/platform/IPlatform.h"
#include "channels/platform/SdkApiData.h"
#include "core/json/JsonValue.h"

namespace QuvSP {

struct StoreRules {
  bool knownOnly = true;       // a login counts only for an account that the store has verified
  bool checked = false;        // our service has to confirm it
  bool initAgain = false;      // the SDK's "Init" begins the login anew
  bool backToLogin = false;    // when the account was switched in the SDK
  bool privacyButton = false;  // the agreement offers the privacy policy
  bool tellsNotice = false;    // the SDK hears that the player has accepted the first notice
};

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
  void ShowPrivacyPolicy() override;

  virtual void ShowAnnoucement() {}
  // The SDK hears of the player's role where the store has a record for it.
  virtual void QuvCreateRole() { SendRole("createrole"); }
  virtual void QuvEnterServer() { SendRole("enterServer"); }
  virtual void QuvRoleLevelup(int lv) { SendRole("levelup", lv); }
  virtual void QuvExitServer() {}
  virtual void QuvLogout();
  virtual std::shared_ptr<SdkApiData> OnNativeMessageReceived(const std::string& jstr);
  virtual void OnLogoutReceived() { DoLogout(); }
  // Our service has accepted the login.
  virtual void OnCheckLoginResult(const ZVSdkServerUser& dt, const std::string& sresult);
  void OnFirstGameNoticeResult(int result);

  const std::string& Sdk();  // its target, see NativeBridge
  void ZVSdkLogin();
  void QuvSetRoleData(const std::string& jstr);
  void QuvSetRoleData(const ValueMap& data);
  void InitAd(const AdDlg& callback) { mAdDlg = callback; }  // told when an advertisement has ended
  void SetCheckLoginResult(const std::string& text);

 protected:
  static constexpr int cMaxRetryTimes = 30;  // failed logins that lead to another one

  // What the store wants to know of the role, and the field in which its level stands.
  struct Role {
    Value record;  // none: it wants to know nothing
    std::string level;
  };

  virtual StoreRules Rules() const { return {}; }
  virtual const Type& LoginType() const { return typeOf<SdkUserData>(); }
  virtual Role NewRole() const { return {}; }
  virtual std::string Account() { return mLoginData->playerid; }  // with which the game logs in
  virtual void OnLogin();                                         // mLoginData is new
  virtual void OnLoginFailed();
  virtual void OnAccountSwitched();
  virtual void OnPay(const JsonValue& /*message*/) {}
  virtual void OnBackKey();

  Value Call(const std::string& function, const std::vector<Value>& arguments = {});
  void RetryLogin();
  void EnterGame(const std::string& account);
  void SendRole(const std::string& event, std::optional<int> level = {});
  Routine CheckLogin();
  void DoLogout();  // ends the game and asks for a restart
  void LeaveSession();

  bool bLogined = false;  // a login was accepted; there are no payments before
  int mLoginFailures = 0;
  std::shared_ptr<SdkUserData> mLoginData;  // the last answer to a login
  AdDlg mAdDlg;

 private:
  std::string mSdk;
  Role mRole;  // made when it is first sent; only its level changes
  DESCRIBED(ZVSdkAdapter)
};

}  // namespace QuvSP
