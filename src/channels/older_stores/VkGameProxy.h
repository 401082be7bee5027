// Social networks in which the game ran in a web player. Only their orders are left.
#pragma once

#include "channels/older_stores/OldStoreProxy.h"

// Of the calls here, startPay alone places an order; login, GetSiteId, startRealPay and consoleLog
// have empty bodies, so callers get neither an effect nor an answer from them.
class WebPlayerProxy : public OldStoreProxy {
 public:
  Delegate<void(int siteId)> eventOnGetSiteId;

  void login() {}
  void GetSiteId() {}
  void startPay(const std::string& goodsId, const std::string& goodsInfo, double amount,
                double paid_amount, const std::string& uid);
  void startRealPay(const std::string& /*goodsId*/, const std::string& /*goodsInfo*/,
                    double /*paid_amount*/, const std::string& /*orderId*/,
                    const std::string& /*uid*/) {}
  void consoleLog(const std::string& /*text*/) {}

  // Static, so it needs no store instance.
  static std::string StringDictionaryToJSON(const Dictionary<std::string, std::string>& map);
  DESCRIBED(WebPlayerProxy)
};

class VkGameProxy : public WebPlayerProxy {
 public:
  // Class and string belong together: this store is asked for under "VKAPI", as the two classes
  // below are under names of their own.
  static VkGameProxy* instance() { return TheStore<VkGameProxy>("VKAPI"); }
  DESCRIBED(VkGameProxy)
};

class OkGameProxy : public WebPlayerProxy {
 public:
  static OkGameProxy* instance() { return TheStore<OkGameProxy>("OKAPI"); }
  DESCRIBED(OkGameProxy)
};

class MaGameProxy : public WebPlayerProxy {
 public:
  static MaGameProxy* instance() { return TheStore<MaGameProxy>("MAAPI"); }
  DESCRIBED(MaGameProxy)
};
