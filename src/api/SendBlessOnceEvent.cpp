#include "api/SendBlessOnceEvent.h"

DESCRIBE(SendBlessOnceEvent, ZVSnsEvent) {}

DESCRIBE(SendBlessOnceEvent::BlessData) {}

DESCRIBE(SendBlessSummonEvent, ZVSnsEvent) {}

DESCRIBE(SendBlessSummonEvent::BlessSummonData) {}

DESCRIBE(SendBlessVipEvent, ZVSnsEvent) {}

DESCRIBE(SendSellLowsEvent, ZVSnsEvent) {}

DESCRIBE(SendSellOnceEvent, ZVSnsEvent) {}

DESCRIBE(SendSellOnceEvent_BlessSellOnceData) {}

DESCRIBE(SendToBagHighsEvent, ZVSnsEvent) {}

DESCRIBE(SendToBagOnceEvent, ZVSnsEvent) {}

DESCRIBE(SendToBagOnceEvent::ToBagOnceData) {}
