/*
 * Describes a rank card that adds an avatar part.
 */
#include "pet_modes/PetRankCardUI.h"

namespace QelPet {

DESCRIBE(PetRankCardUI, UpwardPlayerRankUI) { PARTS(avatar); }

void PetRankCardUI::RefreshUI() { NOT_BUILT(); }

}  // namespace QelPet
