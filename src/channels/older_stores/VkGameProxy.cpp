/*
 * Orders purchases for the social networks whose games ran in a web player, and turns string
 * dictionaries into JSON text. The three network stores add no behaviour, so a purchase in any of
 * them goes through the same startPay.
 */
#include "channels/older_stores/VkGameProxy.h"

#include "core/json/RuntimeJSON.h"
#include "engine/time/Routine.h"

DESCRIBE(WebPlayerProxy, OldStoreProxy) {}

// The network's own page takes the order from there.
void WebPlayerProxy::startPay(const std::string& goodsId, const std::string& /*goodsInfo*/,
                              double amount, double paid_amount, const std::string& uid) {
  run(PostOrder({goodsId, amount, paid_amount, uid}, nullptr));
}

std::string WebPlayerProxy::StringDictionaryToJSON(
    const Dictionary<std::string, std::string>& map) {
  // The texts become JSON values first, because the encoder is handed a JsonMap.
  JsonMap texts;
  for (const auto& [key, value] : map) texts[key] = value;
  return VqJson::RuntimeJSON::jsonEncode(texts);
}

DESCRIBE(VkGameProxy, WebPlayerProxy) {}

DESCRIBE(OkGameProxy, WebPlayerProxy) {}

DESCRIBE(MaGameProxy, WebPlayerProxy) {}
