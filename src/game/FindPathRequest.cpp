/*
 * Describes FindPathRequest by its three fields: avatar, targetList and tgtPos.
 */
#include "game/FindPathRequest.h"

DESCRIBE(FindPathRequest) { FIELDS(avatar, targetList, tgtPos); }
