#include "pet_modes/LocalPetPrefabs.h"

namespace QelPet {

DESCRIBE(LocalPetPrefabs, Component) {}

}  // namespace QelPet
