/*
 * Describes RefHelper and its nested RefType, neither with listed fields.
 */
#include "net/RefHelper.h"

DESCRIBE(RefHelper) {}

DESCRIBE(RefHelper::RefType) {}
