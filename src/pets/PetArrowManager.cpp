#include "pets/PetArrowManager.h"

namespace QelPet {

DESCRIBE(PetArrowManager, Component) {}

DESCRIBE(QelPetShoot, Component) {}

}  // namespace QelPet
