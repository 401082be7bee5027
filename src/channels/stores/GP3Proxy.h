// The store of Tencent through its GP3 SDK. The player logs in with a button of the login screen
// and pays in the store's coins.
#pragma once

#include "channels/platform/IPlatform.h"

namespace QuvSP {

class GP3Proxy : public VQPlatform, public PlatformInstance<GP3Proxy> {
 public:
  static constexpr int SiteId = 1001;
  static constexpr int ExchangeRate = 100;  // coins for one unit of price

  // What the native code says.
  struct NativeData {
    std::string api_name;
    int code = 0;
    DESCRIBED(NativeData)
  };
  // The account in the store; all but the id are secrets.
  struct UserRecord : NativeData {
    std::string openId, accessToken, payToken, pf, pfkey;
    int account_type = 0;
    DESCRIBED(UserRecord)
  };

  PaySolutionList PaySolutions() override;
  void QuvInit(const Action& dlg) override;
  void QuvLogin() override {}
  bool QuvPay(const std::string& orderId, const std::string& package_id,
              const std::string& productId, const std::string& productName,
              double productOrignalPrice, double productPrice, const std::string& uid,
              const std::string& desc) override;
  void OnCreateOrderFailed() override;
  void OnNativeMessageReceived(const std::string& text);
  void LoginGP3();
  void LoginQQ();
  void LoginWX();
  const std::string& Sdk();  // its target, see NativeBridge

 private:
  static constexpr const char* cObjName = "_GP3Proxy";  // of the node that gets the answers
  static constexpr const char* api_gp3Inited = "GP3Inited";
  static constexpr const char* api_login = "login";
  static constexpr const char* api_login_failed = "login_failed";

  std::string mSdk;
  DESCRIBED(GP3Proxy)
};

}  // namespace QuvSP
