#include "pets/PetUidGenerator.h"

namespace QelPet {

DESCRIBE(PetUidGenerator) {}

}  // namespace QelPet
