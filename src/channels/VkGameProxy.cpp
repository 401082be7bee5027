/*
 * Describes the web player base and its three networks, and defines their shared payment and the
 * access to each instance.
 */
#include "channels/VkGameProxy.h"

DESCRIBE(WebPlayerProxy, OldStoreProxy) {}

void WebPlayerProxy::startPay(const std::string& /*goodsId*/, const std::string& /*goodsInfo*/,
                              double /*amount*/, double /*paid_amount*/,
                              const std::string& /*uid*/) {
  NOT_BUILT();
}

std::string WebPlayerProxy::StringDictionaryToJSON(
    const Dictionary<std::string, std::string>& /*map*/) {
  NOT_BUILT();
}

DESCRIBE(VkGameProxy, WebPlayerProxy) {}

// Returns a raw pointer, while the other two networks return a Ref, so code cannot treat the three
// alike.
VkGameProxy* VkGameProxy::instance() { NOT_BUILT(); }

DESCRIBE(OkGameProxy, WebPlayerProxy) {}

Ref<OkGameProxy> OkGameProxy::instance() { NOT_BUILT(); }

DESCRIBE(MaGameProxy, WebPlayerProxy) {}

Ref<MaGameProxy> MaGameProxy::instance() { NOT_BUILT(); }
