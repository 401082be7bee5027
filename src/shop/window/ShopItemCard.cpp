#include "shop/window/ShopItemCard.h"

DESCRIBE(ShopItemCard, Component) {}
