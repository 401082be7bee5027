// The ends of stages of the pet dungeon, sweeps, and what more energy costs.
#pragma once

#include "game/player/ServerResData.h"
#include "net/requests/ZVSnsEvent.h"

namespace Inv {
// Only pointers to this type occur here. ServerResData is held by value in two of the records and
// needs its full header.
struct Item;
}  // namespace Inv

namespace QelPet {

struct PetDungeonData;
struct PetSingleMapOpenStatus;
struct SetSingleDungeonData;

struct PetAwardItem {
  std::vector<std::shared_ptr<Inv::Item>> bag_souls;
  std::vector<std::shared_ptr<Inv::Item>> ui_items;  // to be shown
  DESCRIBED(PetAwardItem)
};

// The common part of all replies here. Its pointers start as null and have to be checked, since a
// reply need not fill each of them.
struct PetChallengeData {
  int code = 0;
  std::shared_ptr<PetAwardItem> items;
  int star = 0;
  std::shared_ptr<SetSingleDungeonData> challenge_data;
  std::string message;
  std::shared_ptr<PetSingleMapOpenStatus> single_map_open_status;

  // Lets a derived reply be deleted through a pointer to this base, and makes the type
  // polymorphic, so a handler can find the derived record with dynamic_cast.
  virtual ~PetChallengeData() = default;
  DESCRIBED(PetChallengeData)
};

struct PetBuyEnergyEvent_BuyEnergyServerData : PetChallengeData {
  // Stands beside the inherited challenge_data and does not replace it: the two have different
  // types, and both can be set in one reply.
  std::shared_ptr<PetDungeonData> singleChallengeData;
  ServerResData res;
  DESCRIBED(PetBuyEnergyEvent_BuyEnergyServerData)
};

class PetBuyEnergyEvent : public ZVSnsEvent {
 public:
  using BuyEnergyServerData = PetBuyEnergyEvent_BuyEnergyServerData;

  void SetData(const std::string& challengeId);
  std::shared_ptr<BuyEnergyServerData> Data();

 private:
  static constexpr const char* api_name = "pet.buyEnergy";
  DESCRIBED(PetBuyEnergyEvent)
};

// The resources belong to this derived record, so code that holds only a PetChallengeData pointer
// does not see them.
struct PetBuyRaidDungeonEvent_BuyRainServerData : PetChallengeData {
  ServerResData res;
  DESCRIBED(PetBuyRaidDungeonEvent_BuyRainServerData)
};

class PetBuyRaidDungeonEvent : public ZVSnsEvent {
 public:
  using BuyRainServerData = PetBuyRaidDungeonEvent_BuyRainServerData;

  void SetData(const std::string& challengeId);
  std::shared_ptr<BuyRainServerData> Data();

 private:
  static constexpr const char* api_name = "pet.buyRaid";
  DESCRIBED(PetBuyRaidDungeonEvent)
};

class PetBuyRaidNumEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& challengeId);
  std::shared_ptr<PetChallengeData> Data();

 private:
  static constexpr const char* api_name = "pet.raidDungeon";
  DESCRIBED(PetBuyRaidNumEvent)
};

class PetRaidDungeonEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& challengeId);
  std::shared_ptr<PetChallengeData> Data();

 private:
  static constexpr const char* api_name = "pet.raidDungeon";
  DESCRIBED(PetRaidDungeonEvent)
};

// Unlike the other events here, it remembers part of what it sent. The request comes back to its
// handler with the reply, so Star() can be read there.
class PetSetChallengeLevelDataEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& challengeId, int star);
  int Star() const { return mStar; }
  std::shared_ptr<PetChallengeData> Data();

 private:
  static constexpr const char* api_name = "pet.setChallengeLevelData";
  // 0 until SetData is called.
  int mStar = 0;
  DESCRIBED(PetSetChallengeLevelDataEvent)
};

// Sends the stage alone, with no star, and its reply is the plain common record.
class PetSetRaidDataEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& challengeId);
  std::shared_ptr<PetChallengeData> Data();

 private:
  static constexpr const char* api_name = "pet.setRaidData";
  DESCRIBED(PetSetRaidDataEvent)
};

}  // namespace QelPet
