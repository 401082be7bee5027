#include "alliance/LadderConfgData.h"

DESCRIBE(LadderConfgData) {}

DESCRIBE(LadderConfig) {}

DESCRIBE(UpwardsStateData) {}
