/*
 * Lists the fields of a cell and a rectangle for their descriptions.
 */
#include "game/map/MapPos.h"

DESCRIBE(MapPos) { FIELDS(x, y); }

DESCRIBE(MapRect) { FIELDS(leftTop, width, height); }
