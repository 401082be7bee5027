#include "pets/BOPetRally.h"

namespace QelPet {

DESCRIBE(BOPetRally, BuildingOperate) {}

}  // namespace QelPet
