#include "api/GetRandomUnionsEvent.h"

DESCRIBE(GetRandomUnionsEvent, ZVSnsEvent) {}

DESCRIBE(GetTopUnionsEvent, ZVSnsEvent) {}

DESCRIBE(GetUnionsWithNameEvent, ZVSnsEvent) {}
