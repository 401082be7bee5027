/*
 * Describes the JSON value types, with list and map based on JsonValue.
 */
#include "core/JsonValue.h"

DESCRIBE(JsonValue) {}

DESCRIBE(JsonList, JsonValue) {}

DESCRIBE(JsonMap, JsonValue) {}
