#include "shop/vip/VipManager.h"

DESCRIBE(VipManager) {}
