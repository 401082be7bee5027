#include "boot/GetVirtualServersEvent.h"

DESCRIBE(CaesarData) {}

DESCRIBE(GetVirtualServersEvent, ZVSnsEvent) {}

DESCRIBE(GetVirtualServersEvent::ServerData) {}

DESCRIBE(SenateData) {}
