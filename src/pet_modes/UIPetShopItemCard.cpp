#include "pet_modes/UIPetShopItemCard.h"

namespace QelPet {

DESCRIBE(UIPetShopItemCard, ZVTools::ScrollItem) {}

}  // namespace QelPet
