#include "net/ZVSnsData.h"

DESCRIBE(UTRefer) {}

DESCRIBE(ZVSnsData) {}

DESCRIBE(ZVSnsBriskoData, ZVSnsData) {}

DESCRIBE(ZVSnsWebData, ZVSnsData) {}
