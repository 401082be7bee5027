#include "api/GetUpwardConfigEvent.h"

DESCRIBE(GetUpwardConfigEvent, ZVSnsEvent) {}

DESCRIBE(GetUpwardDataEvent, ZVSnsEvent) {}

DESCRIBE(GetUpwardStateEvent, ZVSnsEvent) {}
