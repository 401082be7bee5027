#include "shop/window/ShopItemCardAnimation.h"

DESCRIBE(ShopItemCardAnimation, Component) {}
