/*
 * Describes a shop card as a scroll item with soul, name, price and button parts.
 */
#include "pet_modes/UIPetShopItemCard.h"

namespace QelPet {

DESCRIBE(UIPetShopItemCard, ZVTools::ScrollItem) { PARTS(uiSoul, txtName, txtPrice, btnRoot); }

void UIPetShopItemCard::Init(const Value& /*data*/, int /*index*/) { NOT_BUILT(); }

}  // namespace QelPet
