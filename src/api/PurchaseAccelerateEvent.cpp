#include "api/PurchaseAccelerateEvent.h"

DESCRIBE(ExchangeResEvent, ZVSnsEvent) {}

DESCRIBE(ExchangeResEvent::ServerData) {}

DESCRIBE(GetAccelerateBuildingsEvent, ZVSnsEvent) {}

DESCRIBE(PurchaseAccelerateEvent, ZVSnsEvent) {}
