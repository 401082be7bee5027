// Older adapters for the channel-aggregation SDK, made before IPlatform. They order payments and
// check logins by themselves. Each lives on a node of its own, named "_" and its class, to which
// the SDK sends its answers.
#pragma once

#include "channels/aggregation/YijieSdk.h"
#include "channels/older_stores/OldStoreProxy.h"

class YijieSdkBase : public OldStoreProxy, public YijieSdk {
 public:
  bool NeedWaitInit = false;               // Init waits for the SDK
  std::string mResultStr = "show result";  // of the last login, payment or exit; for display

  void Init(const Action& callback);
  void login() { login("Login"); }
  void loginQQ() { login("Loginqq"); }
  void loginWX() { login("Loginwx"); }
  void logout() { CallLibrary("logout", {""}); }
  void quitApp();
  bool IsTenXunYouXiBi();
  bool IsWXAppInstalled() { return GetParamFromSdk("IsWXInstalled").as<bool>(); }
  bool IsQQAppInstalled() { return GetParamFromSdk("IsQQInstalled").as<bool>(); }
  // The order, and the payment after it. Of the price only whole units count.
  void startPay(const std::string& goodsId, const std::string& goodsInfo, double amount,
                double paid_amount, const std::string& uid, double chargeRate);
  void startRealPay(const std::string& goodsInfo, double paid_amount, const std::string& orderId,
                    double chargeRate);
  void setRoleData(const std::string& roleName, const std::string& roleLevel,
                   const std::string& zoneId, const std::string& zoneName);
  bool isLogined() const { return bLogined; }
  const std::shared_ptr<SFOnlineUser>& userInfo() const { return user; }
  virtual void toAndroidLog(const std::string& tag, const std::string& s);

  // The answers of the SDK.
  void LoginResult(const std::string& text);
  void OnInitFinished(const std::string& text);
  void PayResult(const std::string& text);
  void ExitResult(const std::string& text);

  static std::string executeHttpGet(const std::string& url);  // the game stands still meanwhile
  static std::string HexToStr(const std::string& hex);
  static std::string StrToHex(const std::string& text);

 protected:
  static constexpr int cMaxRetryTimes = 3;  // logins after failed ones, in the whole run

  // Whether the login has no account of its own, and needs an e-mail address instead.
  virtual bool IsNeedYijieMail(const std::string& chId, const std::string& myId,
                               const std::string& userId);
  virtual std::string LoginCheckUrl() const;
  virtual std::string PaySyncUrl() const;  // where the store reports payments
  virtual void OnLogin();                  // `user` is new
  virtual void OnLoginFailed();
  virtual void OnLogout();
  virtual bool OnSecondLogin() { return GoesOn(); }  // whether it counts
  virtual void EnterGame();                          // our service has accepted the account
  void EnterAsGuest(const std::string& account);

 private:
  void login(const std::string& customParams);  // the route of the login
  Routine LoginCheck();
  bool GoesOn();  // with another account; otherwise the game closes

  Action mInitDlg;
  DESCRIBED(YijieSdkBase)
};
