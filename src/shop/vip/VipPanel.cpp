#include "shop/vip/VipPanel.h"

DESCRIBE(VipPanel, QuvUIBase) {}
