#include "pets/PetAttackEffectHint.h"

namespace QelPet {

DESCRIBE(PetAttackEffectHint, QELObjectUI) {}

}  // namespace QelPet
