/*
 * Describes both counters so that a reply can fill them.
 */
#include "modes/player_challenges/ChallengeInfo.h"

DESCRIBE(ChallengeInfo) { FIELDS(pvpCount, buyCount); }
