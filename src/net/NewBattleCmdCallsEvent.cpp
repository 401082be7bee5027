#include "net/NewBattleCmdCallsEvent.h"

DESCRIBE(NewBattleCmdCallsEvent, ZVSnsEvent) {}

DESCRIBE(NewEWarBattleCmdCallsEvent, NewBattleCmdCallsEvent) {}
