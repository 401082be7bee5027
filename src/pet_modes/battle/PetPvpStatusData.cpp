/*
 * Describes the fields of the pet battle status for reflection.
 */
#include "pet_modes/battle/PetPvpStatusData.h"

namespace QelPet {

DESCRIBE(PetPvpStatusData) { FIELDS(code, msg, res, status, player, oppos, drop_extra); }

}  // namespace QelPet
