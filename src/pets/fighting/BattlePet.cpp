/*
 * Describes BattlePet by its two fields, pet_id and mode.
 */
#include "pets/fighting/BattlePet.h"

namespace QelPet {

DESCRIBE(BattlePet) { FIELDS(pet_id, mode); }

}  // namespace QelPet
