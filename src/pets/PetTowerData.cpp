/*
 * Adds activeTimesLeft to the described fields of a pet tower's building data.
 */
#include "pets/PetTowerData.h"

namespace QelPet {

DESCRIBE(PetTowerData, BuildingData) { FIELDS(activeTimesLeft); }

}  // namespace QelPet
