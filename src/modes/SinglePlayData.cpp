#include "modes/SinglePlayData.h"

DESCRIBE(SingleChallengeData) {}

DESCRIBE(SinglePlayData, QuvData::BaseServerData) {}
