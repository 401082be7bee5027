// The store 91.
#pragma once

#include "channels/older_stores/OldStoreProxy.h"

// Calls go out to the activity, and what the store has to say comes back later as a notification
// with a text. Login can start from two places: from init at once, and from the notification that
// initialization has finished.
class Nd91Proxy : public OldStoreProxy {
 public:
  enum class Order_Status : int { None = 0, Order = 1, Request = 2, Done = 3 };
  struct NdBuyInfo {
    std::string cooOrderSerial, productId, productName;
    double productPrice = 0, productOriginalPrice = 0;
    int productCount = 1;
    std::string payDescription, uid, uin;
    DESCRIBED(NdBuyInfo)
  };

  // Fits getKeycode as a key: in "result=1&error=0" it finds 1.
  static constexpr const char* K_Result = "result";
  static constexpr const char* K_Error = "error";

  static Nd91Proxy* instance() { return TheStore<Nd91Proxy>("Nd91Proxy"); }

  // The store's own code reports the login to SnsGlobal.
  void init(const Delegate<void(const std::string& passport)>& /*onPassport*/,
            const Action& /*onCancel*/) {
    login();
  }
  void login() { CallActivity("ndLogin"); }
  void enter91() { CallActivity("enterNdPlatform"); }
  void logout() { enter91(); }  // the store offers it on its own page
  void GameExit() { CallActivity("gameExit"); }
  // Goes to the activity without posting an order first, and returns 0 whatever comes of it.
  int pay(const std::string& productId, const std::string& productName, double originalPrice,
          double price, const std::string& uid);
  void switchAccount() {}
  void DoPay(const NdBuyInfo& /*order*/) {}
  // A missing key gives 0, just like a key whose value is 0.
  static int getKeycode(const std::string& message, const std::string& key);  // of "a=1&b=2"

  // The store's notifications.
  void kNdCPLoginNotification(const std::string& /*text*/) {}
  // The text is only logged; no goods are handed out here.
  void kNdCPBuyResultNotification(const std::string& text);
  void kNdCPLeavePlatformNotification(const std::string& text);
  void kNdCPSessionInvalidNotification(const std::string& text);
  // Logs the text and then calls login, without looking at what the text says.
  void kNdCPInitDidFinishNotification(const std::string& text);
  void appVersionUpdateDidFinish(const std::string& text);
  DESCRIBED(Nd91Proxy)
};
