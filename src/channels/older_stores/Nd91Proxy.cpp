/*
 * Passes payments to the activity, reads numbers out of messages made of keys and values, and logs
 * notifications of the store. The one about finished initialization also starts the login.
 */
#include "channels/older_stores/Nd91Proxy.h"

#include "core/logs/ZVGdb.h"

using ZVTools::ZVGdb;

// Lists the methods that notifications reach by name; a new one has to be added here as well as in
// the class.
DESCRIBE(Nd91Proxy, OldStoreProxy) {
  HANDLERS(kNdCPLoginNotification, kNdCPBuyResultNotification, kNdCPLeavePlatformNotification,
           kNdCPSessionInvalidNotification, kNdCPInitDidFinishNotification,
           appVersionUpdateDidFinish);
}

int Nd91Proxy::pay(const std::string& productId, const std::string& productName,
                   double originalPrice, double price, const std::string& uid) {
  CallActivity("pay", {productId, productName, originalPrice, price, uid});
  return 0;
}

// For "result=1&error=5" and the key "error" this gives 5. If a key occurs twice, the later number
// replaces the earlier one.
int Nd91Proxy::getKeycode(const std::string& message, const std::string& key) {
  int code = 0;
  for (const std::string& piece : text::split(message, '&')) {
    std::vector<std::string> parts = text::split(piece, '=');
    // Without the empty parts, "a==1" still counts as a pair, while "a=" is left with one part and
    // is skipped.
    std::erase(parts, "");
    if (parts.size() == 2 && parts[0] == key) text::parse(parts[1], code);
  }
  return code;
}

void Nd91Proxy::kNdCPBuyResultNotification(const std::string& text) { ZVGdb::L(text); }
void Nd91Proxy::kNdCPLeavePlatformNotification(const std::string& text) { ZVGdb::L(text); }
void Nd91Proxy::kNdCPSessionInvalidNotification(const std::string& text) { ZVGdb::L(text); }
void Nd91Proxy::appVersionUpdateDidFinish(const std::string& text) { ZVGdb::L(text); }

void Nd91Proxy::kNdCPInitDidFinishNotification(const std::string& text) {
  ZVGdb::L(text);
  login();
}

DESCRIBE_ENUM(Nd91Proxy::Order_Status) { MEMBERS(None, Order, Request, Done); }

DESCRIBE(Nd91Proxy::NdBuyInfo) {
  FIELDS(cooOrderSerial, productId, productName, productPrice, productOriginalPrice, productCount,
         payDescription, uid, uin);
}
