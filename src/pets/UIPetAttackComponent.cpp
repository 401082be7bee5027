#include "pets/UIPetAttackComponent.h"

namespace QelPet {

DESCRIBE(UIPetAttackComponent, Component) {}

}  // namespace QelPet
