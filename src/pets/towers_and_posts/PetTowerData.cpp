/*
 * Describes activeTimesLeft, which a pet tower adds to the building record.
 */
#include "pets/towers_and_posts/PetTowerData.h"

namespace QelPet {

DESCRIBE(PetTowerData, BuildingData) { FIELDS(activeTimesLeft); }

}  // namespace QelPet
