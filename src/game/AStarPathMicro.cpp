#include "game/AStarPathMicro.h"

DESCRIBE(AStarPathMicro, AStarPathBase) {}

DESCRIBE(TileUnit) {}

DESCRIBE(WalkableSurround) {}
