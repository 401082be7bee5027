/*
 * Lists the fields of a path request for its description.
 */
#include "game/map/FindPathRequest.h"

DESCRIBE(FindPathRequest) { FIELDS(avatar, targetList, tgtPos); }
