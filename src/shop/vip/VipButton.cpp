#include "shop/vip/VipButton.h"

DESCRIBE(VipButton, Component) {}
