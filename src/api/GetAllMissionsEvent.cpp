#include "api/GetAllMissionsEvent.h"

DESCRIBE(GetAllMissionsEvent, ZVSnsEvent) {}

DESCRIBE(GetAllNewerMissionsEvent, ZVSnsEvent) {}

DESCRIBE(SetMissionEvent, ZVSnsEvent) {}

DESCRIBE(SetNewerMissionsEvent, ZVSnsEvent) {}
