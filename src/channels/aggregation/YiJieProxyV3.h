// The builds of the channel-aggregation SDK.
#pragma once

#include "channels/aggregation/YijieAdapter.h"

namespace QuvSP {

// With a text input of the system.
class YijieInputPlatform : public YijiePlatform {
 public:
  // The callback gets the text later; a second call before that is ignored.
  void RuyouInput(const TextDlg& callback) override;  // one at a time
  void OnRuyouReceived(const std::string& text);

 private:
  static constexpr const char* cRuyouMethodName = "GetRuyouInput";
  // Sent to the SDK as text, so it must equal the name of the handler.
  static constexpr const char* cRuyouCallbackName = "OnRuyouReceived";

  // Set while an input is open, which is what blocks a second one.
  TextDlg mInputDlg;
  DESCRIBED(YijieInputPlatform)
};

// Inherits its whole behaviour; only the constants tell it from YiJieBtProxy.
class YiJieProxyV3 : public YijieInputPlatform, public PlatformInstance<YiJieProxyV3> {
 public:
  static constexpr int SiteId = 501;
  static constexpr const char* channelId = "none";
  DESCRIBED(YiJieProxyV3)
};

class YiJieBtProxy : public YijieInputPlatform, public PlatformInstance<YiJieBtProxy> {
 public:
  static constexpr int SiteId = 504;
  DESCRIBED(YiJieBtProxy)
};

// Built on YijiePlatform directly, so it lacks the text input that the other two have.
class YiJieKeku001Proxy : public YijiePlatform, public PlatformInstance<YiJieKeku001Proxy> {
 public:
  static constexpr int SiteId = 41;
  void QuvInit(const Action& dlg) override;

 private:
  // Only the package differs from the adapter's default; the SDK name is the same.
  static constexpr const char* cKeku001PackName = "com.kekuYijie001.vendralor";
  static constexpr const char* cKeku001SdkName = "YijieSdk";
  DESCRIBED(YiJieKeku001Proxy)
};

}  // namespace QuvSP
