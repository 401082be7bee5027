#include "modes/ChallengeInfo.h"

DESCRIBE(ChallengeInfo) {}
