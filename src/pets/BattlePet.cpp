#include "pets/BattlePet.h"

namespace QelPet {

DESCRIBE(BattlePet) {}

}  // namespace QelPet
