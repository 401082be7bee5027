/*
 * Describes RefDefs and the two chat callback types nested in it.
 */
#include "net/RefDefs.h"

DESCRIBE(RefDefs) {}

DESCRIBE(RefDefs::chatException) {}

DESCRIBE(RefDefs::chatReceivedArguments) {}
