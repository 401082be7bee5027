#include "inventory/PopBlessItemInfo.h"

DESCRIBE(PopBlessItemInfo, Component) {}

DESCRIBE(PopBlessItemInfo::SellBagBlessEvent, ZVSnsEvent) {}
