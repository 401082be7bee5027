// Battles between the pets of two players: state, opponents, line-ups, start, energy.
#pragma once

#include "game/player/ServerResData.h"
#include "net/requests/BaseServerData.h"
#include "net/requests/ZVSnsEvent.h"

namespace QelPet {

struct BattlePet;
struct PetPvpStatusData;
struct PlayerPetBuyData;
struct PlayerPetPvpData;

// Has the same members as the reply of SendClearPvpCdEvent but is a type of its own, so a handler
// for one does not accept the other.
struct SendBuyPvpEnergyEvent_ServerData : QuvData::BaseServerData {
  ServerResData res;
  // A PlayerPetBuyData, not the PetPvpStatusData that SendGetPetPvpStatusEvent returns, despite
  // the name. Starts null.
  std::shared_ptr<PlayerPetBuyData> status;
  DESCRIBED(SendBuyPvpEnergyEvent_ServerData)
};

class SendBuyPvpEnergyEvent : public ZVSnsEvent {
 public:
  using ServerData = SendBuyPvpEnergyEvent_ServerData;

  // There is no SetData: the request carries no amount.
  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "petbattle.buyEnergy";
  DESCRIBED(SendBuyPvpEnergyEvent)
};

struct SendClearPvpCdEvent_ServerData : QuvData::BaseServerData {
  // Held by value, so it exists even when status is null.
  ServerResData res;
  std::shared_ptr<PlayerPetBuyData> status;
  DESCRIBED(SendClearPvpCdEvent_ServerData)
};

class SendClearPvpCdEvent : public ZVSnsEvent {
 public:
  using ServerData = SendClearPvpCdEvent_ServerData;

  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "petbattle.clearCD";
  DESCRIBED(SendClearPvpCdEvent)
};

class SendGetPetPvpStatusEvent : public ZVSnsEvent {
 public:
  // Returns the status record itself, with no ServerData around it.
  std::shared_ptr<PetPvpStatusData> Data();

 private:
  static constexpr const char* api_name = "petbattle.getStatus";
  DESCRIBED(SendGetPetPvpStatusEvent)
};

class SendPetPvpEnterEvent : public ZVSnsEvent {
 public:
 private:
  static constexpr const char* api_name = "petbattle.enter";
  DESCRIBED(SendPetPvpEnterEvent)
};

class SendSaveAttackListEvent : public ZVSnsEvent {
 public:
  struct ServerData {
    int code = 0;
    std::string msg;
    // The reply to saving an attack line-up also has room for opponents, as the reply of
    // SendSearchOpposEvent does.
    std::vector<std::shared_ptr<PlayerPetPvpData>> oppos;
    DESCRIBED(ServerData)
  };

  // Public and outside CONSTANTS, unlike api_name: it is used only when SetChampionApiName is
  // called.
  static constexpr const char* champion_api_name = "petchampion.saveAttackList";

  void SetData(const std::vector<std::shared_ptr<BattlePet>>& lineup);
  // Without this call the request keeps the petbattle name.
  void SetChampionApiName();  // it is sent to the championship
  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "petbattle.saveAttackList";
  DESCRIBED(SendSaveAttackListEvent)
};

class SendSaveDefenseListEvent : public ZVSnsEvent {
 public:
  static constexpr const char* champion_api_name = "petchampion.saveDefenceList";
  // Equal to champion_api_name at present, so both setters write the same text; as separate
  // constants they can be changed apart.
  static constexpr const char* crosschampion_api_name = "petchampion.saveDefenceList";

  void SetData(const std::vector<std::shared_ptr<BattlePet>>& lineup);
  void SetChampionApiName();
  void SetCrossChampionApiName();
  // Gives just the base reply, without the opponents that saving the attack line-up returns.
  std::shared_ptr<QuvData::BaseServerData> Data();

 private:
  static constexpr const char* api_name = "petbattle.saveDefenceList";
  DESCRIBED(SendSaveDefenseListEvent)
};

class SendSearchOpposEvent : public ZVSnsEvent {
 public:
  struct ServerData {
    int code = 0;
    std::string msg;
    // The same element type as in SendSaveAttackListEvent, so one routine can show either list.
    std::vector<std::shared_ptr<PlayerPetPvpData>> oppos;
    DESCRIBED(ServerData)
  };

  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "petbattle.searchOppos";
  DESCRIBED(SendSearchOpposEvent)
};

class SendStartPetPvpEvent : public ZVSnsEvent {
 public:
  // Derives from BaseServerData, while the nested replies of the search and attack requests
  // declare code and msg themselves.
  struct ServerData : QuvData::BaseServerData {
    int target_status = 0;
    DESCRIBED(ServerData)
  };

  // Takes no opponent: that one comes from PetManager and has to be chosen first.
  void SetData(const std::vector<std::shared_ptr<BattlePet>>& lineup);
  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "petbattle.start";
  DESCRIBED(SendStartPetPvpEvent)
};

}  // namespace QelPet
