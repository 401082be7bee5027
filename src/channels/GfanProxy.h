// The stores of Gfan, 360, Egame and PPS.
#pragma once

#include "channels/OldStoreProxy.h"

// Its session calls, for login, registration, user info and logout, take no arguments, so they
// depend on nothing the caller passes.
class GfanProxy : public OldStoreProxy {
 public:
  static GfanProxy* instance();  // made when it is missing

  void initGfanSDK();
  void startGfanLogin();
  void startGfanRegister();
  void startModfiyUserInfo();
  void startGfanLogout();
  void startGfanCharge();
  void isOnekeyUser();  // answered by the store's own code
  // amount comes before paid_amount. Both are doubles, so a swap compiles without an error.
  void pay(const std::string& goodsId, const std::string& goodsInfo, double amount,
           double paid_amount, const std::string& uid);
  // The order id comes last here, after the money, and is a string like payName and payDesc.
  void startGfanPay(const std::string& payName, const std::string& payDesc, int money,
                    const std::string& orderId);
  DESCRIBED(GfanProxy)
};

// Besides the payment pair, this store has calls for quitting, switching the account and showing
// an icon.
class SDK360Proxy : public OldStoreProxy {
 public:
  static Ref<SDK360Proxy> instance();

  void init360SDK(bool landscape);
  void quitApp();
  void switchAccount();
  void showSettingIcon();
  // appName is the last value in both payment calls and has no default, so the caller must supply
  // it.
  void startPay(const std::string& goodsId, const std::string& goodsInfo, double amount,
                double paid_amount, const std::string& uid, const std::string& appName);
  // orderId stands before uid; both are strings, so mind the order.
  void startRealPay(const std::string& goodsId, const std::string& goodsInfo, double paid_amount,
                    const std::string& orderId, const std::string& uid, const std::string& appName);
  DESCRIBED(SDK360Proxy)
};

// The smallest of the four classes: an accessor, a quit call and the payment pair.
class SDKEgameProxy : public OldStoreProxy {
 public:
  static Ref<SDKEgameProxy> instance();

  void quitApp();
  void startPay(const std::string& goodsId, const std::string& goodsInfo, double amount,
                double paid_amount, const std::string& uid);
  // The amount comes first and the order id second, as in SDKPpsProxy, but the amount is a double.
  void startRealPay(double paid_amount, const std::string& orderId);
  DESCRIBED(SDKEgameProxy)
};

// Has two analysis calls, one for a created role and one for entering the game, kept apart from
// login and payment.
class SDKPpsProxy : public OldStoreProxy {
 public:
  static Ref<SDKPpsProxy> instance();

  void initPpsSDK(int serverId);
  void switchAccount();
  void analysisCreateRole();
  void analysisEnterGame();
  // Whole-number amounts: round a price before the call if its fraction matters.
  void startPay(const std::string& goodsId, const std::string& goodsInfo, int amount,
                int paid_amount, const std::string& uid);
  void startRealPay(int paid_amount, const std::string& orderId);
  DESCRIBED(SDKPpsProxy)
};
