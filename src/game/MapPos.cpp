/*
 * Describes the two map value types, neither of which lists fields.
 */
#include "game/MapPos.h"

DESCRIBE(MapPos) {}

DESCRIBE(MapRect) {}
