/*
 * Describes a scroll item with two text parts, a name and a price.
 */
#include "pet_modes/PetLadderConfCardUI.h"

namespace QelPet {

DESCRIBE(PetLadderConfCardUI, ZVTools::ScrollItem) { PARTS(txtName, txtPrice); }

void PetLadderConfCardUI::Init(const Value& /*data*/, int /*index*/) { NOT_BUILT(); }

}  // namespace QelPet
