#include "pets/PetTowerData.h"

namespace QelPet {

DESCRIBE(PetTowerData, BuildingData) {}

}  // namespace QelPet
