// The older adapter with logins through QQ and WeChat. Stores without accounts of their own get one
// made from the id of the device.
#pragma once

#include "channels/YijieSdkBase.h"

class YiJieProxy : public YijieSdkBase {
 public:
  static YiJieProxy* Instance();  // made when it is missing

  void ShowBaiduAnnoucement();
  bool IsTenXunYouXiBi();
  bool IsWXAppInstalled();
  bool IsQQAppInstalled();
  void loginQQ();
  void loginWX();

 protected:
  bool IsNeedYijieMail(const std::string& chId, const std::string& myId,
                       const std::string& userId) override;

 private:
  static constexpr const char* PackName = "com.mostrelYijie.vendralor";
  static constexpr const char* SdkName = "YijieSdk";
  DESCRIBED(YiJieProxy)
};
