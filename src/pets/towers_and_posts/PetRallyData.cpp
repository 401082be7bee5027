/*
 * Describes order and boss as fields of a marker's record.
 */
#include "pets/towers_and_posts/PetRallyData.h"

namespace QelPet {

DESCRIBE(PetRallyData, BuildingData) { FIELDS(order, boss); }

}  // namespace QelPet
