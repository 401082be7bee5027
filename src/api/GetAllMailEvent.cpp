#include "api/GetAllMailEvent.h"

DESCRIBE(GetAllMailEvent, ZVSnsEvent) {}

DESCRIBE(GetNewsByLangEvent, ZVSnsEvent) {}

DESCRIBE(ReadMailEvent, ZVSnsEvent) {}
