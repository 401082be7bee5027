/*
 * Describes two counters, pvpCount and buyCount, by name.
 */
#include "modes/ChallengeInfo.h"

DESCRIBE(ChallengeInfo) { FIELDS(pvpCount, buyCount); }
