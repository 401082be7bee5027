#include "pets/ServerPetRaidModel.h"

namespace QelPet {

DESCRIBE(PetRaidPlayerModel) {}

DESCRIBE(PetRaidSeasonModel) {}

DESCRIBE(PetRaidUnionModel) {}

DESCRIBE(ServerPetRaidModel, QuvData::BaseServerData) {}

}  // namespace QelPet
