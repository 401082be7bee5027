/*
 * Describes the fields of two plain data types by name.
 */
#include "pets/collection/MaxPetsConf.h"

namespace QelPet {

DESCRIBE(MaxPetsConf) { FIELDS(MaxPvpPets, MaxChampionPets, MaxCrossChampionPets); }

DESCRIBE(LocalJsonDesc) { FIELDS(desc_list); }

}  // namespace QelPet
