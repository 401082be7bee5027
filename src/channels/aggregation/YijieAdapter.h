// The channel-aggregation SDK: one build reaches many stores through it, and the SDK tells which
// one it serves. Logins are checked by our service; payments follow our order.
//
// The SDK answers by messages to a node named "YijieAdapter".
#pragma once

#include "channels/aggregation/YijieSdk.h"
#include "channels/platform/IPlatform.h"

namespace QuvSP {

class YijieAdapter : public IPlatform, public YijieSdk {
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

  bool isDebug = false;  // logins are not checked; only inside an editor

  YijieAdapter();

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

  void YijieLogin() { Login("Login"); }
  void LoginQQ();
  void LoginWX();
  void QuvLogout();
  void QuitApp();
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

  // The answers of the SDK.
  void LoginResult(const std::string& text);
  void PayResult(const std::string& text);
  void ExitResult(const std::string& text);
  void InitResponse(const std::string& text);
  void OnMobAdReceived(const std::string& text) { mAdDlg(text); }

 private:
  static constexpr int cMaxRetryTimes = 30;          // logins after failed ones, until one succeeds
  static constexpr const char* cYxbKey = "YouXiBi";  // the remembered route of the login
  static constexpr int cLoginNone = -1, cLoginQQ = 0, cLoginWx = 1;
  static constexpr const char* cYijieName = "YijieAdapter";

  bool SkipsCheck() const;
  void Login(const std::string& route);
  void RememberRoute(int route);  // on the one channel with two of them
  void OnLogin(const JsonValue& userinfo);
  void OnLoginFailed();
  Routine LoginAgain();
  Routine LoginCheck();
  void EnterGame();
  void DoLogout();
  void SendRole(const QuvUserData& role);
  void Report(const std::string& event, const QuvUserData& role);

  std::shared_ptr<QuvUserData> mUserData;
  TextDlg mAdDlg;
  DESCRIBED(YijieAdapter)
};

class YijiePlatform : public YijieAdapter {
 public:
  DESCRIBED(YijiePlatform)
};

}  // namespace QuvSP
