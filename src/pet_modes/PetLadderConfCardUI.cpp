#include "pet_modes/PetLadderConfCardUI.h"

namespace QelPet {

DESCRIBE(PetLadderConfCardUI, ZVTools::ScrollItem) {}

}  // namespace QelPet
