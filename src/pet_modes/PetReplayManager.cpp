#include "pet_modes/PetReplayManager.h"

namespace QelPet {

DESCRIBE(PetReplayManager) {}

}  // namespace QelPet
