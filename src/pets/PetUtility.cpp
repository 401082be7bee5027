#include "pets/PetUtility.h"

namespace QelPet {

DESCRIBE(PetUtility) {}

}  // namespace QelPet
