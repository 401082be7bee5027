#include "pets/PetSoul.h"

namespace QelPet {

DESCRIBE(PetCoin, Inv::Item) {}

DESCRIBE(PetSoul, Inv::Item) {}

}  // namespace QelPet
