#include "shop/vip/VipData.h"

DESCRIBE(PrivilegeData) {}

DESCRIBE(VipData) {}

DESCRIBE(VipExtra) {}
