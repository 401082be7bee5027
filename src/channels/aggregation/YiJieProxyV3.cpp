/*
 * Adds the system's text input to the adapter and sets up one build with its own package. The text
 * returns as a message to OnRuyouReceived on this node.
 */
#include "channels/aggregation/YiJieProxyV3.h"

#include "engine/object/Node.h"

namespace QuvSP {

DESCRIBE(YijieInputPlatform, YijiePlatform) { HANDLERS(OnRuyouReceived); }

void YijieInputPlatform::RuyouInput(const TextDlg& callback) {
  // A request made while another waits is dropped, callback included.
  if (mInputDlg) return;
  mInputDlg = callback;
  GetParamFromSdk(cRuyouMethodName, {cRuyouCallbackName, node().name});
}

void YijieInputPlatform::OnRuyouReceived(const std::string& text) {
  // Emptied before the callback runs, so that it can ask for the next text.
  std::exchange(mInputDlg, nullptr)(text);
}

DESCRIBE(YiJieProxyV3, YijieInputPlatform) {}

DESCRIBE(YiJieBtProxy, YijieInputPlatform) {}

DESCRIBE(YiJieKeku001Proxy, YijiePlatform) {}

void YiJieKeku001Proxy::QuvInit(const Action& dlg) {
  // Replaces the names from the adapter's constructor before the base's QuvInit calls the library.
  InitSdk(cKeku001PackName, cKeku001SdkName);
  YijiePlatform::QuvInit(dlg);
}

}  // namespace QuvSP
