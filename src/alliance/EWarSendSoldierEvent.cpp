#include "alliance/EWarSendSoldierEvent.h"

DESCRIBE(EWarRemoveSoldierEvent, ZVSnsEvent) {}

DESCRIBE(EWarSendSoldierEvent, ZVSnsEvent) {}

DESCRIBE(EWarSendSoldierEvent::SoldierData) {}
