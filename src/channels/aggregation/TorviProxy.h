// The official build of the Torvi portal, as long as it uses the channel-aggregation SDK. The id of
// the device is the account.
#pragma once

#include "channels/aggregation/YijieSdkBase.h"

class TorviProxy : public YijieSdkBase {
 public:
  static TorviProxy* Instance() { return TheStore<TorviProxy>("_TorviProxy"); }

  TorviProxy() { InitSdk("com.mostrelTorvi.vendralor", "TorviSdk"); }

 protected:
  void OnLogin() override;
  void OnLoginFailed() override {}
  DESCRIBED(TorviProxy)
};
