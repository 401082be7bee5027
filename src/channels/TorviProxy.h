// The official build of the Torvi portal, as long as it uses the channel-aggregation SDK. The id of
// the device is the account.
#pragma once

#include "channels/YijieSdkBase.h"

class TorviProxy : public YijieSdkBase {
 public:
  static TorviProxy* Instance();  // made when it is missing
  void LoginResult(const std::string& text) override;

 private:
  static constexpr const char* PackName = "com.mostrelTorvi.vendralor";
  static constexpr const char* SdkName = "TorviSdk";
  DESCRIBED(TorviProxy)
};
