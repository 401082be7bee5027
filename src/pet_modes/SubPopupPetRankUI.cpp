#include "pet_modes/SubPopupPetRankUI.h"

namespace QelPet {

DESCRIBE(SubPopupPetRankUI, Component) {}

}  // namespace QelPet
