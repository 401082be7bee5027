// Boosts of buildings and exchange of gems for other resources.
#pragma once

#include "game/player/ServerResData.h"
#include "net/requests/ZVSnsEvent.h"

enum Resource : int;
namespace Conf {
struct AccelerateData;
}

class GetAccelerateBuildingsEvent : public ZVSnsEvent {
 public:
  std::vector<std::shared_ptr<Conf::AccelerateData>> AccData();

 private:
  static constexpr const char* api_name = "api.getAccBuildings";
  DESCRIBED(GetAccelerateBuildingsEvent)
};

class PurchaseAccelerateEvent : public ZVSnsEvent {
 public:
  void SetData(int toWhatGuid, int type, int lv);
  std::shared_ptr<Conf::AccelerateData> Data();
  int LeftGem();

 private:
  static constexpr const char* api_name = "api.accBuilding";
  DESCRIBED(PurchaseAccelerateEvent)
};

// The busy mask covers the screen from its sending to its reply.
class ExchangeResEvent : public ZVSnsEvent {
 public:
  struct ServerData {
    int code = 0;
    ServerResData res;
    DESCRIBED(ServerData)
  };

  void SetData(Resource type, int num);
  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "api.exchangeRes";
  DESCRIBED(ExchangeResEvent)
};
