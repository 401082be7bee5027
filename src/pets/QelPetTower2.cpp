#include "pets/QelPetTower2.h"

namespace QelPet {

DESCRIBE(QelPetTower2, Defence) {}

}  // namespace QelPet
