#include "api/GameOfflineEvent.h"

DESCRIBE(ClientLogEvent, ZVSnsEvent) {}

DESCRIBE(GameOfflineEvent, ZVSnsEvent) {}

DESCRIBE(UpdateSoldierVolEvent, ZVSnsEvent) {}
