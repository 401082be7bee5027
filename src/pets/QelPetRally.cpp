#include "pets/QelPetRally.h"

namespace QelPet {

DESCRIBE(QelPetRally, QELBuilding) {}

}  // namespace QelPet
