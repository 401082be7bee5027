/*
 * Opens the channel's own login window if the configuration wants it, and describes a second
 * channel without additions.
 */
#include "channels/AndroidTorviCn6Proxy.h"

#include "boot/CustomLoginView.h"
#include "boot/ServerConfig.h"
#include "net/AssetsHelper.h"

namespace QuvSP {

DESCRIBE(AndroidTorviCn6Proxy, AndroidActivityPlatform) {}

void AndroidTorviCn6Proxy::QuvLogin() {
  const Ref<ZVTools::CustomLoginView> view = ZVTools::CustomLoginView::Instance();
  // Without a view, or with useAgentAccount off, the call does nothing and reports nothing.
  if (view && AssetsHelper::Instance()->SvConfig()->useAgentAccount) view->Open();
}

DESCRIBE(AndroidTorviJaibreakProxy, AndroidActivityPlatform) {}

}  // namespace QuvSP
