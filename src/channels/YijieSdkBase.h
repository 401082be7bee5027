// Older adapters for the channel-aggregation SDK, made before IPlatform. They order payments and
// check logins by themselves. Each lives on a node of its own, named "_" and its class, to which
// the SDK sends its answers.
#pragma once

#include "engine/object/Component.h"

struct SFOnlineUser;

class YijieSdkBase : public Component {
 public:
  bool NeedWaitInit = false;  // Init waits for the SDK

  void Init(const Action& callback);
  void login();
  void logout();
  void quitApp();
  // The order, and the payment after it. Of the price only whole units count.
  void startPay(const std::string& goodsId, const std::string& goodsInfo, double amount,
                double paid_amount, const std::string& uid, double chargeRate);
  virtual void startRealPay(const std::string& goodsId, const std::string& goodsInfo,
                            double paid_amount, const std::string& orderId, const std::string& uid,
                            double chargeRate);
  void setRoleData(const std::string& roleName, const std::string& roleLevel,
                   const std::string& zoneId, const std::string& zoneName);
  virtual std::string GetChannelid();  // a YiJieChannelId
  bool isLogined() const { return bLogined; }
  const std::shared_ptr<SFOnlineUser>& userInfo() const { return user; }
  const std::string& SdkProxy();  // its target, see NativeBridge
  Value GetParamFromSdk(const std::string& name, const ValueList& args = {});
  void InitSdk(const std::string& pkName, const std::string& sdkName,
               const std::string& atyName = "");
  void toAndroidLog(const std::string& tag, const std::string& s);

  // The answers of the SDK.
  virtual void LoginResult(const std::string& text);
  virtual void OnInitFinished(const std::string& text);
  void PayResult(const std::string& text);
  void ExitResult(const std::string& text);

  static std::string HexToStr(const std::string& hex);
  static std::string StrToHex(const std::string& text);

 protected:
  // Whether the login has no account of its own, and needs an e-mail address instead.
  virtual bool IsNeedYijieMail(const std::string& /*chId*/, const std::string& /*myId*/,
                               const std::string& /*userId*/) {
    return false;
  }
  void login(const std::string& customParams);  // the route of the login
  Routine LoginCheck();
  Routine CloseAppLater(float delay);

  std::string mResultStr = "show result";  // of the last login, payment or exit
  std::shared_ptr<SFOnlineUser> user;
  bool bLogined = false;
  std::string mPackageName, mSdkName;            // of the native class
  std::string mActivityImpName = "RunActivity";  // its function that gives the activity
  Action mInitDlg;
  int loginRetryTimes = 0;  // in this run
  DESCRIBED(YijieSdkBase)
};
