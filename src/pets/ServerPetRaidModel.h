/*
 * Declares the player, season and union raid records and the server record that brings them
 * together.
 */
#pragma once

#include "net/BaseServerData.h"

namespace QelPet {

struct PetRaidPlayerModel {
  DESCRIBED(PetRaidPlayerModel)
};

struct PetRaidSeasonModel {
  DESCRIBED(PetRaidSeasonModel)
};

struct PetRaidUnionModel {
  DESCRIBED(PetRaidUnionModel)
};

struct ServerPetRaidModel : QuvData::BaseServerData {
  DESCRIBED(ServerPetRaidModel)
};

}  // namespace QelPet
