// The third map of the pet dungeon: is it open, and open it.
#pragma once

#include "net/requests/ZVSnsEvent.h"

namespace QelPet {

struct PetSingleMapOpenStatus;

class GetParallelSpaceDataEvent : public ZVSnsEvent {
 public:
  struct ServerData {
    int code = 0;
    std::string msg;
    std::shared_ptr<PetSingleMapOpenStatus> singleChallengeMapOpenStatus;
    DESCRIBED(ServerData)
  };

  std::shared_ptr<PetSingleMapOpenStatus> Data();

 private:
  static constexpr const char* api_name = "pet.getSingleMapOpenStatus";
  DESCRIBED(GetParallelSpaceDataEvent)
};

class UnlockParallelSpaceDataEvent : public ZVSnsEvent {
 public:
  std::shared_ptr<PetSingleMapOpenStatus> Data();

 private:
  static constexpr const char* api_name = "pet.unlockSingleMap";
  DESCRIBED(UnlockParallelSpaceDataEvent)
};

}  // namespace QelPet
