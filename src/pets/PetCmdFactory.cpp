#include "pets/PetCmdFactory.h"

namespace QelPet {

DESCRIBE(PetCmdFactory) {}

}  // namespace QelPet
