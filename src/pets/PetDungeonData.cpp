#include "pets/PetDungeonData.h"

namespace QelPet {

DESCRIBE(PetDungeonData) {}

DESCRIBE(PetSingleMapOpenStatus) {}

DESCRIBE(SetSingleDungeonData) {}

DESCRIBE(SinglePetDungeonData) {}

}  // namespace QelPet
