#include "shop/window/UIVipShop.h"

namespace QuvUI {

DESCRIBE(UIVipShop, Component) {}

}  // namespace QuvUI
