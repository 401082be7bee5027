#include "net/ZVSnsManager.h"

DESCRIBE(ZVListener) {}

DESCRIBE(ZVSnsManager) {}
