#include "pets/PetMaterialHelper.h"

namespace QelPet {

DESCRIBE(PetMaterialHelper, Component) {}

}  // namespace QelPet
