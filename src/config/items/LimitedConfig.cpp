/*
 * Describes the two fields of a message limit, kind and wait.
 */
#include "config/items/LimitedConfig.h"

DESCRIBE(LimitedConfig) { FIELDS(type, limitedTime); }
