// The lucky draw of pets: state, keys, and draws of one, of ten, free or for a resource.
#pragma once

#include "game/player/ServerResData.h"
#include "net/requests/BaseServerData.h"
#include "net/requests/ZVSnsEvent.h"

namespace Conf {
// Used only as the target of a shared_ptr, so a declaration will do. ServerResData is a member by
// value further down, which is why its header is included.
struct NewshopBuyItem_ServerNewShopData;
}  // namespace Conf

namespace Inv {
struct Item;
}  // namespace Inv

namespace QelPet {

struct PandoraKeyConf;
struct PetItem;

struct GetPandoraStatusEvent_ServerStatus {
  int remain_times = 0;
  int next_free_time = 0;
  int update_ts = 0;
  DESCRIBED(GetPandoraStatusEvent_ServerStatus)
};

// The status is a pointer and starts as null, so check it before reading the times.
struct GetPandoraStatusEvent_ServerData {
  int code = 0;
  std::shared_ptr<GetPandoraStatusEvent_ServerStatus> status;
  DESCRIBED(GetPandoraStatusEvent_ServerData)
};

class GetPandoraStatusEvent : public ZVSnsEvent {
 public:
  using ServerStatus = GetPandoraStatusEvent_ServerStatus;
  using ServerData = GetPandoraStatusEvent_ServerData;

  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "pet.getLotteryStatus";
  DESCRIBED(GetPandoraStatusEvent)
};

class GetPandoraShopDataEvent : public ZVSnsEvent {
 public:
  struct ServerData {
    std::vector<std::shared_ptr<PandoraKeyConf>> item_list;
    int code = 0;
    std::string msg;
    DESCRIBED(ServerData)
  };

  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "newshop.getPandoraItem";
  DESCRIBED(GetPandoraShopDataEvent)
};

// Pairs one pet with a list of items, apart from the ui_items that the reply itself has.
struct PandoraBuySingleEvent_TenRewards {
  std::shared_ptr<PetItem> pet;
  std::vector<std::shared_ptr<Inv::Item>> ui_items;
  DESCRIBED(PandoraBuySingleEvent_TenRewards)
};

struct PandoraBuySingleEvent_ServerData : QuvData::BaseServerData {
  std::vector<std::shared_ptr<Inv::Item>> drop_soul_list;
  std::vector<std::shared_ptr<Inv::Item>> ui_items;
  std::shared_ptr<Inv::Item> use_item;  // the key, as it is now
  // The same record that GetPandoraStatusEvent returns, so a draw can bring the new state along
  // without a second request.
  std::shared_ptr<GetPandoraStatusEvent_ServerStatus> status;
  std::shared_ptr<PandoraBuySingleEvent_TenRewards> extra;
  ServerResData res;
  DESCRIBED(PandoraBuySingleEvent_ServerData)
};

// Base of the other draws. They change only the operation name, so a change to encode() or Data()
// here reaches all of them.
class PandoraBuySingleEvent : public ZVSnsEvent {
 public:
  using ServerData = PandoraBuySingleEvent_ServerData;
  using TenRewards = PandoraBuySingleEvent_TenRewards;

  // The public constructor stands for the single draw and passes its name to the protected one.
  PandoraBuySingleEvent() : PandoraBuySingleEvent("pet.singleLottery") {}
  void encode() override;  // adds the key that is spent
  std::shared_ptr<ServerData> Data();

 protected:
  // Protected, so that only subclasses can choose another operation.
  explicit PandoraBuySingleEvent(std::string operation) : mApiName(std::move(operation)) {}

 private:
  // Kept in each object and not as a static api_name like in the other events, because one class
  // serves several operations. encode() writes it into the request.
  std::string mApiName;
  DESCRIBED(PandoraBuySingleEvent)
};

class PandoraBuyFreeEvent : public PandoraBuySingleEvent {
 public:
  PandoraBuyFreeEvent() : PandoraBuySingleEvent("pet.freeLottery") {}
  DESCRIBED(PandoraBuyFreeEvent)
};

class PandoraBuyTenEvent : public PandoraBuySingleEvent {
 public:
  PandoraBuyTenEvent() : PandoraBuySingleEvent("pet.tenLottery") {}
  DESCRIBED(PandoraBuyTenEvent)
};

// The one draw with a parameter of its own: SetData adds the index to what the base sends.
class PandoraBuyResLotteryEvent : public PandoraBuySingleEvent {
 public:
  PandoraBuyResLotteryEvent() : PandoraBuySingleEvent("pet.resLottery") {}
  void SetData(int idx);
  DESCRIBED(PandoraBuyResLotteryEvent)
};

// Not a draw: it derives from ZVSnsEvent directly, so no key is added to the request and the
// operation is a constant again.
class PandoraBuyExtraKeyEvent : public ZVSnsEvent {
 public:
  std::shared_ptr<Conf::NewshopBuyItem_ServerNewShopData> Data();

 private:
  static constexpr const char* api_name = "pet.buyExtraKey";
  DESCRIBED(PandoraBuyExtraKeyEvent)
};

}  // namespace QelPet
