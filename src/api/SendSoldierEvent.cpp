#include "api/SendSoldierEvent.h"

DESCRIBE(SendSoldierEvent, ZVSnsEvent) {}

DESCRIBE(SendSoliderRequestEvent, ZVSnsEvent) {}
