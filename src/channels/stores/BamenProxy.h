// The store of Bamen.
#pragma once

#include "channels/platform/IPlatform.h"

namespace QuvSP {

class BamenProxy : public VQPlatform, public PlatformInstance<BamenProxy> {
 public:
  static constexpr int SiteId = 2001;

  // What the native code says.
  struct NativeData {
    std::string api_name;
    int code = 0;  // 0 for success
    DESCRIBED(NativeData)
  };
  struct LoginData : NativeData {
    std::string uid;
    std::string token;  // a secret
    DESCRIBED(LoginData)
  };
  struct SdkPayData : NativeData {
    std::string message, orderNo;
    DESCRIBED(SdkPayData)
  };
  struct OrderRspData {
    int code = 0;
    DESCRIBED(OrderRspData)
  };

  PaySolutionList PaySolutions() override;
  void QuvInit(const Action& dlg) override;
  void QuvLogin() override;
  void QuvLogout();
  bool QuvPay(const std::string& orderId, const std::string& package_id,
              const std::string& productId, const std::string& productName,
              double productOrignalPrice, double productPrice, const std::string& uid,
              const std::string& desc) override;
  void QuvStartSdkPay(const std::string& package_id, const std::string& productId,
                      const std::string& productName, double productOrignalPrice,
                      double productPrice, const std::string& uid) override;
  void OnCreateOrderFailed() override;
  void OnNativeMessageReceived(const std::string& text);
  const std::string& Sdk();  // its target, see NativeBridge

 private:
  static constexpr const char* cObjName = "_BamenProxy";  // of the node that gets the answers
  static constexpr const char* api_login = "Api_Login";
  static constexpr const char* api_pay = "Api_Pay";

  std::string mSdk;
  std::shared_ptr<PayDescInfo> mPayInfo;  // until the player has chosen how to pay
  DESCRIBED(BamenProxy)
};

}  // namespace QuvSP
