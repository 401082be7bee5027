#include "shop/window/ReplaceShopBackground.h"

DESCRIBE(ReplaceShopBackground, Component) {}
