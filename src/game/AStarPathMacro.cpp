#include "game/AStarPathMacro.h"

DESCRIBE(AStarPathMacro, AStarPathBase) {}

DESCRIBE(PathInfo) {}
