// Requests to the backend around real-money purchases.
#pragma once

#include "channels/payment/OrderData.h"
#include "net/requests/ZVSnsEvent.h"

struct HeroData;
struct ObjectData;
struct ServerResData;
namespace Conf {
struct AccelerateData;
struct ExchangeGiftConf;
}  // namespace Conf
namespace Inv {
struct Item;
}

namespace QuvSP {

struct YsdkLoginData;

// What a payment has brought.
struct ServerShopData {
  int code = 0;
  int gem = 0;
  int state = 0;
  int mail = 0;                        // number of the text that tells of it; below 1 there is none
  std::shared_ptr<ServerResData> res;  // what the player has now
  std::vector<std::shared_ptr<Inv::Item>> items;
  std::vector<std::shared_ptr<HeroData>> heros;
  std::vector<std::shared_ptr<ObjectData>> build_list;  // in the form of a saved base
  std::shared_ptr<Conf::AccelerateData> acc_collector, acc_training;
  DESCRIBED(ServerShopData)
};

// The backend makes the order.
class GetPurchaseInfoEvent : public ZVSnsEvent {
 public:
  struct ServerData {
    int code = 0;
    std::string msg;
    std::shared_ptr<OrderData> order;
    DESCRIBED(ServerData)
  };

  void SetPurchaseData(const std::string& award_id, const std::shared_ptr<ObjectData>& building);
  void SetYsdkParams(const std::shared_ptr<YsdkLoginData>& login);
  void AddCustomParams(const std::string& key, const std::string& value) {
    addJsonData(key, value);
  }
  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "pay.createorder";
  DESCRIBED(GetPurchaseInfoEvent)
};

// Offers that give something for a building.
class GetBuildExchangeEvent : public ZVSnsEvent {
 public:
  struct ServerData {
    int code = 0;
    std::string msg;
    std::vector<std::shared_ptr<Conf::ExchangeGiftConf>> exchange_list;
    DESCRIBED(ServerData)
  };

  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "store.getBuildExchangeList";
  DESCRIBED(GetBuildExchangeEvent)
};

}  // namespace QuvSP

// Asks what a successful payment has brought.
class NativePayNotifyEvent : public ZVSnsEvent {
 public:
  struct ServerData {
    int code = 0;
    std::string msg;
    std::shared_ptr<QuvSP::ServerShopData> pay_result;
    DESCRIBED(ServerData)
  };

  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "api.getPayNotification";
  DESCRIBED(NativePayNotifyEvent)
};

class ClientPayLogEvent : public ZVSnsEvent {
 public:
  enum class CPayType : int { None = 0, Before = 1, Later = 2 };

  void SetCustomData(const std::string& product_code, const std::string& cash_code,
                     const std::string& trade_id, CPayType type);

 private:
  static constexpr const char* api_name = "api.clientPayLog";
  DESCRIBED(ClientPayLogEvent)
};

class GetWhiteListCurrencyCodesEvent : public ZVSnsEvent {
 public:
  struct ServerData {
    std::vector<std::string> codes;
    DESCRIBED(ServerData)
  };

  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "api.getWhiteListCurrencyCodes";
  DESCRIBED(GetWhiteListCurrencyCodesEvent)
};
