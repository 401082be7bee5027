// Where the player stands in the battles between pets, and whom he may attack.
#pragma once

#include "game/player/ServerResData.h"

namespace QelPet {
struct PlayerPetBuyData;
struct PlayerPetPvpData;
}  // namespace QelPet

namespace QelPet {

struct PetPvpStatusData {
  int code = 0;
  std::string msg;
  ServerResData res;
  std::shared_ptr<PlayerPetBuyData> status;
  std::shared_ptr<PlayerPetPvpData> player;
  std::vector<std::shared_ptr<PlayerPetPvpData>> oppos;
  int drop_extra = 0;
  DESCRIBED(PetPvpStatusData)
};

}  // namespace QelPet
