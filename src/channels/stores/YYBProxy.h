// The store of Tencent through native code of its own, with logins through QQ and WeChat.
#pragma once

#include "channels/platform/IPlatform.h"

class Form;
class Routine;

namespace QuvSP {

class YYBProxy : public VQPlatform, public PlatformInstance<YYBProxy> {
 public:
  static constexpr int SiteId = 400;

  // The account in the store; all but the id are secrets.
  struct UserRecord {
    std::string openid, accessToken, payToken, pf, pfkey;
    int account_type = 0;
    DESCRIBED(UserRecord)
  };
  struct OrderData {
    int code = 1;     // 0: paid; -1: the balance is too small; else nothing is known
    int balance = 0;  // that is needed
    DESCRIBED(OrderData)
  };
  PaySolutionList PaySolutions() override;
  void QuvInit(const Action& dlg) override;
  void QuvLogin() override {}
  bool QuvPay(const std::string& orderId, const std::string& package_id,
              const std::string& productId, const std::string& productName,
              double productOrignalPrice, double productPrice, const std::string& uid,
              const std::string& desc) override;

  bool CheckHasLogined();
  void LoginQQ();
  void LoginWX();
  void LoginOut();
  void CheckLoginSucceed();  // the player is back from the other application
  // The answers of the native code: an account, and the balance in the store.
  void LoginCallBack(const std::string& loginRet);
  void PayCallBack(const std::string& realSaveNum);
  // Pays for a pack from the balance in the store. The build for it decides when.
  void PayFromBalance(const std::string& package_id, int realSaveNum);

 private:
  static constexpr const char* obName = "_YYBProxy";  // of the node that gets the answers

  Value Call(const std::string& function, const std::vector<Value>& arguments = {});
  void LoginThrough(const std::string& app, const std::string& function,
                    const std::string& missing);
  bool EnterGame();  // false without an account
  Form BalanceForm(const std::string& package_id) const;
  Routine OrderFromBalance(std::string package_id);

  std::string mSdkProxy;  // its target, see NativeBridge
  std::shared_ptr<UserRecord> mUserRecord;
  OrderData mUserOrderData;
  std::string packageID;   // that is paid from the balance
  bool isInLogin = false;  // in the other application
  DESCRIBED(YYBProxy)
};

}  // namespace QuvSP
