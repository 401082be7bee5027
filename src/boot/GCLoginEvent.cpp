#include "boot/GCLoginEvent.h"

DESCRIBE(CreateNewGameEvent, ZVSnsEvent) {}

DESCRIBE(GCLoginAdvEvent, ZVSnsEvent) {}

DESCRIBE(GCLoginAdvEvent::RetData) {}

DESCRIBE(GCLoginEvent, ZVSnsEvent) {}
