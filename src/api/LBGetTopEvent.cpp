#include "api/LBGetTopEvent.h"

DESCRIBE(LBGetTopEvent, ZVSnsEvent) {}

DESCRIBE(LBGetTopWorldEvent, ZVSnsEvent) {}

DESCRIBE(LBTopCaesarEvent, ZVSnsEvent) {}
