/*
 * Describes adapters on top of YijiePlatform. YijieInputPlatform adds text input: RuyouInput takes
 * the callback, and the handler OnRuyouReceived takes the text.
 */
#include "channels/YiJieProxyV3.h"

namespace QuvSP {

DESCRIBE(YijieInputPlatform, YijiePlatform) { HANDLERS(OnRuyouReceived); }

void YijieInputPlatform::RuyouInput(const TextDlg& /*callback*/) { NOT_BUILT(); }

void YijieInputPlatform::OnRuyouReceived(const std::string& /*text*/) { NOT_BUILT(); }

DESCRIBE(YiJieProxyV3, YijieInputPlatform) {}

DESCRIBE(YiJieBtProxy, YijieInputPlatform) {}

DESCRIBE(YiJieKeku001Proxy, YijiePlatform) {}

void YiJieKeku001Proxy::QuvInit(const Action& /*dlg*/) { NOT_BUILT(); }

}  // namespace QuvSP
