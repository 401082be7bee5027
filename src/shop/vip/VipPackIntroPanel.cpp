#include "shop/vip/VipPackIntroPanel.h"

DESCRIBE(VipPackIntroPanel, QuvUIBase) {}
