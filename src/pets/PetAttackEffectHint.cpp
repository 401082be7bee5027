/*
 * Defines a hint built on QELObjectUI, set up with a pet, offset and value.
 */
#include "pets/PetAttackEffectHint.h"

namespace QelPet {

DESCRIBE(PetAttackEffectHint, QELObjectUI) { PARTS(posScale, txtHint); }

void PetAttackEffectHint::Init(UIQelPet* /*pet*/, float /*yOffset*/, int /*value*/) { NOT_BUILT(); }

void PetAttackEffectHint::Show() { NOT_BUILT(); }

}  // namespace QelPet
