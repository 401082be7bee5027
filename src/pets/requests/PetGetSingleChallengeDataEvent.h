// The pet dungeon: how far the player is, the start of a stage, and its map.
#pragma once

#include "net/requests/ZVSnsEvent.h"

namespace Conf {
struct ChallengeMapData;
}  // namespace Conf

namespace QelPet {

struct PetDungeonData;

// Has no SetData, because the request takes no arguments of its own.
class PetGetSingleChallengeDataEvent : public ZVSnsEvent {
 public:
  struct ServerData {
    int code = 0;
    // Starts null, so test it separately from code.
    std::shared_ptr<PetDungeonData> singleChallengeData;
    DESCRIBED(ServerData)
  };

  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "pet.getSingleChallengeData";
  DESCRIBED(PetGetSingleChallengeDataEvent)
};

class PetSingleMapEvents : public ZVSnsEvent {
 public:
  void SetData(const std::string& challengeId);
  // Returns the shared config type instead of a ServerData; its map and hero_list are set in a
  // step after the record is read.
  std::shared_ptr<Conf::ChallengeMapData> Data();

 private:
  static constexpr const char* api_name = "pet.getSingleMapData";
  DESCRIBED(PetSingleMapEvents)
};

class PetStartSingleChallengeEvent : public ZVSnsEvent {
 public:
  // A different type from the ServerData of PetGetSingleChallengeDataEvent: it has a text where
  // that one has the dungeon record.
  struct ServerData {
    int code = 0;
    std::string message;
    DESCRIBED(ServerData)
  };

  void SetData(const std::string& challengeId);
  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "pet.startSingleChallenge";
  DESCRIBED(PetStartSingleChallengeEvent)
};

}  // namespace QelPet
