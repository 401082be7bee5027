#include "api/InvGetItemsEvent.h"

DESCRIBE(InvClearItemsEvent, ZVSnsEvent) {}

DESCRIBE(InvDropItemsEvent, ZVSnsEvent) {}

DESCRIBE(InvGetItemsEvent, ZVSnsEvent) {}

DESCRIBE(InvMoveEquipItemEvent, ZVSnsEvent) {}

DESCRIBE(InvMoveItemsEvent, ZVSnsEvent) {}

DESCRIBE(InvSmashItemEvent, ZVSnsEvent) {}

DESCRIBE_ENUM(InvSmashItemEvent::ToWhat) { MEMBERS(None, Hero, Building, Gift); }
