// The Torvi portal on Android. The first build may log in with an account of the portal.
#pragma once

#include "channels/platform/AUnknowPlatform.h"

namespace QuvSP {

class AndroidTorviCn6Proxy : public AndroidActivityPlatform,
                             public PlatformInstance<AndroidTorviCn6Proxy> {
 public:
  static constexpr int SiteId = 505;
  void QuvLogin() override;
  DESCRIBED(AndroidTorviCn6Proxy)
};

class AndroidTorviJaibreakProxy : public AndroidActivityPlatform,
                                  public PlatformInstance<AndroidTorviJaibreakProxy> {
 public:
  static constexpr int SiteId = 300;
  DESCRIBED(AndroidTorviJaibreakProxy)
};

}  // namespace QuvSP
