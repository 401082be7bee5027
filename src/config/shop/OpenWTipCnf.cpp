#include "config/shop/OpenWTipCnf.h"

DESCRIBE(OpenRTipCnf) {}

DESCRIBE(OpenWTipCnf) {}
