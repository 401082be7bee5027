/*
 * Describes the two ladder record types, with no fields listed.
 */
#include "alliance/LadderData.h"

DESCRIBE(LadderData) {}

DESCRIBE(LadderRankData) {}
