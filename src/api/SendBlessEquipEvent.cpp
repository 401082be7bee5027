#include "api/SendBlessEquipEvent.h"

DESCRIBE(SendBlessComposeEvent, ZVSnsEvent) {}

DESCRIBE(SendBlessComposeEvent::ComposeData) {}

DESCRIBE(SendBlessEquipEvent, ZVSnsEvent) {}

DESCRIBE(SendBlessEquipEvent::EquipData) {}

DESCRIBE(SendBlessUnEquipEvent, ZVSnsEvent) {}

DESCRIBE(SendBlessUnEquipEvent::UnEquipData) {}

DESCRIBE(SendBlessVipComposeEvent, ZVSnsEvent) {}

DESCRIBE(SendBlessVipComposeEvent::VipComposeData) {}
