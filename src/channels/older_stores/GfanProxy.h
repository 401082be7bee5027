// The stores of Gfan, 360, Egame and PPS.
#pragma once

#include "channels/older_stores/OldStoreProxy.h"

// Most methods pass straight to a function of the activity that has the same name. Paying is the
// exception: pay first has the order accepted and then calls startGfanPay.
class GfanProxy : public OldStoreProxy {
 public:
  // An adapter that already exists is found by its type, whatever its node is called; the string
  // only names a node that has to be made.
  static GfanProxy* instance() { return TheStore<GfanProxy>("GfanProxy"); }

  void initGfanSDK() { CallActivity("initGfanSDK"); }
  void startGfanLogin() {  // SnsGlobal hears how it ends
    // The arguments name the receiver of the outcome, then its methods for a passport and for a
    // cancelled login.
    CallActivity("startGfanLogin", {"GlobalObject", "Get91PassPort", "CancelLogin"});
  }
  void startGfanRegister() { CallActivity("startGfanRegister"); }
  void startModfiyUserInfo() { CallActivity("startModfiyUserInfo"); }
  void startGfanLogout() { CallActivity("startGfanLogout"); }
  void startGfanCharge() { CallActivity("startGfanCharge"); }
  void isOnekeyUser() { CallActivity("isOnekeyUser"); }  // the store's own code acts on it
  void pay(const std::string& goodsId, const std::string& goodsInfo, double amount,
           double paid_amount, const std::string& uid);
  // The second step of pay, with the id of an accepted order. The money is given before the
  // exchange, which happens inside, so a caller must not convert it first.
  void startGfanPay(const std::string& payName, const std::string& payDesc, int money,
                    const std::string& orderId);
  DESCRIBED(GfanProxy)
};

// Pays in the same two steps, with startPay leading to startRealPay, but hands the price to the
// activity with its fraction.
class SDK360Proxy : public OldStoreProxy {
 public:
  static SDK360Proxy* instance() { return TheStore<SDK360Proxy>("SDK360Proxy"); }

  void init360SDK(bool landscape) { CallActivity("init360SDK", {landscape}); }
  void quitApp() { CallActivity("quitApp"); }
  // The activity's function has another name than this method, so renaming either side must keep
  // the string in step.
  void switchAccount() { CallActivity("switch360Account"); }
  void showSettingIcon() { CallActivity("showSettingIcon"); }
  // Returns before the service has answered. If the order is not accepted, the caller hears
  // nothing of it.
  void startPay(const std::string& goodsId, const std::string& goodsInfo, double amount,
                double paid_amount, const std::string& uid, const std::string& appName);
  // Ends in the activity's "startPay", although the method here of that name is the step before
  // it.
  void startRealPay(const std::string& goodsId, const std::string& goodsInfo, double paid_amount,
                    const std::string& orderId, const std::string& uid, const std::string& appName);
  DESCRIBED(SDK360Proxy)
};

// Takes prices with a fraction and posts them so, while the activity gets whole units.
class SDKEgameProxy : public OldStoreProxy {
 public:
  static SDKEgameProxy* instance() { return TheStore<SDKEgameProxy>("SDKEgameProxy"); }

  void quitApp() { CallActivity("quitApp"); }
  void startPay(const std::string& goodsId, const std::string& goodsInfo, double amount,
                double paid_amount, const std::string& uid);
  // Needs the id of an order that the service has accepted; startPay sees to that.
  void startRealPay(double paid_amount, const std::string& orderId);
  DESCRIBED(SDKEgameProxy)
};

// Prices are whole numbers from the start, and become doubles just for the posted order.
class SDKPpsProxy : public OldStoreProxy {
 public:
  static SDKPpsProxy* instance() { return TheStore<SDKPpsProxy>("SDKPpsProxy"); }

  void initPpsSDK(int serverId) { CallActivity("initPpsSDK", {serverId}); }
  void switchAccount() { CallActivity("ppsSwitchAccount"); }
  void analysisCreateRole() { CallActivity("analysisCreateRole"); }
  void analysisEnterGame() { CallActivity("analysisEnterGame"); }
  void startPay(const std::string& goodsId, const std::string& goodsInfo, int amount,
                int paid_amount, const std::string& uid);
  // The orderId is passed bare, since the key in front of it is added inside.
  void startRealPay(int paid_amount, const std::string& orderId);
  DESCRIBED(SDKPpsProxy)
};
