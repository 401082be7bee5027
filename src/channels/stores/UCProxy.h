// The build for the UC store, with an SDK and services of its own. Another account, or none, always
// closes the game. Not to be confused with QuvSP::UcProxy, which uses the common native code.
#pragma once

#include "channels/aggregation/YiJieChannelId.h"
#include "channels/aggregation/YijieSdkBase.h"

class UCProxy : public YijieSdkBase {
 public:
  // Settings of the build. Without them the services of the platform settings are used.
  std::string CP_LOGIN_CHECK_URL, CP_PAY_SYNC_URL;

  static UCProxy* Instance() { return TheStore<UCProxy>("_UCProxy"); }

  UCProxy();
  void init() { Init(nullptr); }
  std::string GetChannelid() override { return YiJieChannelId::UC; }
  void toAndroidLog(const std::string& tag, const std::string& s) override;

 protected:
  std::string LoginCheckUrl() const override;
  std::string PaySyncUrl() const override;
  void OnLogout() override;
  bool OnSecondLogin() override;  // it counts until the game closes
  void EnterGame() override;
  DESCRIBED(UCProxy)
};
