// The older adapter with logins through QQ and WeChat. Stores without accounts of their own get one
// made from the id of the device.
#pragma once

#include "channels/aggregation/YijieSdkBase.h"

class YiJieProxy : public YijieSdkBase {
 public:
  static YiJieProxy* Instance() { return TheStore<YiJieProxy>("_YiJieProxy"); }

  YiJieProxy() { InitSdk("com.mostrelYijie.vendralor", "YijieSdk"); }
  void ShowBaiduAnnoucement() { CallLibrary("setData", {"showInfo", nullptr}); }

 protected:
  bool IsNeedYijieMail(const std::string& chId, const std::string& myId,
                       const std::string& userId) override;
  DESCRIBED(YiJieProxy)
};
