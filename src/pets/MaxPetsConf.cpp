/*
 * Describes two types without listing any fields or parent.
 */
#include "pets/MaxPetsConf.h"

namespace QelPet {

DESCRIBE(LocalJsonDesc) {}

DESCRIBE(MaxPetsConf) {}

}  // namespace QelPet
