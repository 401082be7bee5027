/*
 * Describes ServerResData with an empty body, so no fields are listed.
 */
#include "game/ServerResData.h"

DESCRIBE(ServerResData) {}
