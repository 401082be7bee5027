#include "core/LogLevelUp.h"

DESCRIBE(LogLevelUp, ZVSnsEvent) {}
