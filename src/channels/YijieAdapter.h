// The channel-aggregation SDK: one build reaches many stores through it, and the SDK tells which
// one it serves. Logins are checked by our service; payments follow our order.
//
// The SDK answers by messages to a node named "YijieAdapter".
#pragma once

#include "channels/IPlatform.h"

struct SFOnlineUser;

namespace QuvSP {

class YijieAdapter : public IPlatform {
 public:
  // What the SDK is told of the player.
  struct QuvUserData {
    std::string roleId, roleName, roleLevel;
    std::string zoneId = "1";
    std::string zoneName, vip;
    std::string partyName = "无帮派";
    std::string roleCTime = "13578";
    std::string roleLevelMTime = "-1";
    DESCRIBED(QuvUserData)
  };
  using TextDlg = Delegate<void(const std::string& text)>;

  bool isDebug = false;  // logins are not checked; only in builds for development

  PaySolutionList PaySolutions() override;
  void QuvInit(const Action& dlg) override;
  void QuvLogin() override {}  // see YijieLogin
  bool QuvPay(const std::string& orderId, const std::string& package_id,
              const std::string& productId, const std::string& productName,
              double productOrignalPrice, double productPrice, const std::string& uid,
              const std::string& desc) override;
  void SetFormCustomParameter(OrderForm& form) override;
  std::string ChannelId() override { return GetChannelid(); }
  virtual void RuyouInput(const TextDlg& /*callback*/) {}  // has the system ask for a text

  void YijieLogin();
  void LoginQQ();
  void LoginWX();
  void QuvLogout();
  void QuitApp();
  std::string GetChannelid();  // a YiJieChannelId
  bool IsSupportChannelId(const std::string& id) { return id == GetChannelid(); }
  void ShowBaiduAnnoucement() {}
  void InitYijieSdk() {}

  // Reports of the player and the server. Nothing is sent before there is a player.
  void QuvSetRoleData();
  void QuvCreateRole();
  void QuvEnterServer();
  void QuvRoleLevelup(int level);
  void QuvExitServer();
  std::shared_ptr<QuvUserData> NewUserData();

  void InitAd(const TextDlg& callback);  // told when an advertisement has ended
  const std::string& SdkProxy();         // its target, see NativeBridge
  Value GetParamFromSdk(const std::string& name, const ValueList& args = {});
  void InitSdk(const std::string& pkName, const std::string& sdkName,
               const std::string& atyName = "");

  // The answers of the SDK.
  void LoginResult(const std::string& text);
  void PayResult(const std::string& text);
  void ExitResult(const std::string& text);
  void InitResponse(const std::string& text);
  void OnMobAdReceived(const std::string& text);

  static std::string ToUrlEncode(const std::string& text);

 protected:
  static constexpr int cMaxRetryTimes = 30;          // logins after failed ones
  static constexpr const char* cYxbKey = "YouXiBi";  // the remembered route of the login
  static constexpr int cLoginNone = -1, cLoginQQ = 0, cLoginWx = 1;
  static constexpr const char* cYijieName = "YijieAdapter";
  static constexpr const char* PackName = "com.mostrelYijie.vendralor";
  static constexpr const char* SdkName = "YijieSdk";

  void LoginCheck();
  void OnCustomLoaded(const std::string& url, const std::string& text);
  void DoLogout();
  Routine CloseAppLater();

  bool bLogined = false;    // our service has accepted the login
  int loginRetryTimes = 0;  // since the last success
  std::shared_ptr<SFOnlineUser> user;
  std::shared_ptr<QuvUserData> mUserData;
  std::string mPackageName = PackName, mSdkName = SdkName;  // of the native class
  std::string mActivityImpName = "RunActivity";             // its function that gives the activity
  TextDlg mAdDlg;
  DESCRIBED(YijieAdapter)
};

class YijiePlatform : public YijieAdapter {
 public:
  DESCRIBED(YijiePlatform)
};

}  // namespace QuvSP
