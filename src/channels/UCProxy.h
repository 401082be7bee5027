// The build for the UC store, with an SDK and services of its own. Not to be confused with
// QuvSP::UcProxy, which uses the common native code.
#pragma once

#include "channels/YiJieChannelId.h"
#include "channels/YijieSdkBase.h"

class UCProxy : public YijieSdkBase {
 public:
  // Settings of the build.
  std::string CP_LOGIN_CHECK_URL, CP_PAY_SYNC_URL;

  static UCProxy* Instance();  // made when it is missing

  void init();
  void loginQQ();
  void loginWX();
  std::string GetChannelid() override { return YiJieChannelId::UC; }
  bool IsTenXunYouXiBi() const { return false; }
  bool IsWXAppInstalled();
  bool IsQQAppInstalled();
  void startRealPay(const std::string& goodsId, const std::string& goodsInfo, double paid_amount,
                    const std::string& orderId, const std::string& uid, double chargeRate) override;
  void LoginResult(const std::string& text) override;
  DESCRIBED(UCProxy)
};
