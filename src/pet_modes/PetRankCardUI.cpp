#include "pet_modes/PetRankCardUI.h"

namespace QelPet {

DESCRIBE(PetRankCardUI, UpwardPlayerRankUI) {}

}  // namespace QelPet
