/*
 * Describes a status record that carries code and msg beside the battle's fields.
 */
#include "pet_modes/PetPvpStatusData.h"

namespace QelPet {

DESCRIBE(PetPvpStatusData) { FIELDS(code, msg, res, status, player, oppos, drop_extra); }

}  // namespace QelPet
