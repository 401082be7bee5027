#include "alliance/EmpireDataCache.h"

DESCRIBE_ENUM(FlagDataFilled) { MEMBERS(); }

DESCRIBE(EmpireDataCache) {}
