#include "pets/PetRallyData.h"

namespace QelPet {

DESCRIBE(PetRallyData, BuildingData) {}

}  // namespace QelPet
