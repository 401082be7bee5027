// Social networks in which the game ran in a web player. Only their orders are left.
#pragma once

#include "channels/OldStoreProxy.h"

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

 protected:
  static std::string StringDictionaryToJSON(const Dictionary<std::string, std::string>& map);
  DESCRIBED(WebPlayerProxy)
};

class VkGameProxy : public WebPlayerProxy {
 public:
  static VkGameProxy* instance();  // made when it is missing
  DESCRIBED(VkGameProxy)
};

class OkGameProxy : public WebPlayerProxy {
 public:
  static Ref<OkGameProxy> instance();
  DESCRIBED(OkGameProxy)
};

class MaGameProxy : public WebPlayerProxy {
 public:
  static Ref<MaGameProxy> instance();
  DESCRIBED(MaGameProxy)
};
