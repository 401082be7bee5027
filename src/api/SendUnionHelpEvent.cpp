#include "api/SendUnionHelpEvent.h"

DESCRIBE(SendRecruitEvent, ZVSnsEvent) {}

DESCRIBE(SendRecruitEvent::Data) {}

DESCRIBE(SendRequestUnionHelpEvent, ZVSnsEvent) {}

DESCRIBE(SendRequestUnionHelpEvent::ServerData) {}

DESCRIBE(SendUnionHelpEvent, ZVSnsEvent) {}

DESCRIBE(SendUnionMailEvent, ZVSnsEvent) {}
