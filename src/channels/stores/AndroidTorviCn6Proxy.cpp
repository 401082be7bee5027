/*
 * Opens the account view for the first of two Torvi channels; the second adds only its site id.
 */
#include "channels/stores/AndroidTorviCn6Proxy.h"

#include "boot/accounts/CustomLoginView.h"
#include "boot/start/ServerConfig.h"
#include "net/requests/AssetsHelper.h"

namespace QuvSP {

DESCRIBE(AndroidTorviCn6Proxy, AndroidActivityPlatform) {}

void AndroidTorviCn6Proxy::QuvLogin() {
  const Ref<ZVTools::CustomLoginView> view = ZVTools::CustomLoginView::Instance();
  // Without a view, or with the setting off, nothing happens.
  if (view && AssetsHelper::Instance()->SvConfig()->useAgentAccount) view->Open();
}

DESCRIBE(AndroidTorviJaibreakProxy, AndroidActivityPlatform) {}

}  // namespace QuvSP
