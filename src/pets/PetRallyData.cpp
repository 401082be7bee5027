/*
 * Adds order and boss to the described fields of a pet rally's building data.
 */
#include "pets/PetRallyData.h"

namespace QelPet {

DESCRIBE(PetRallyData, BuildingData) { FIELDS(order, boss); }

}  // namespace QelPet
