#include "game/AStarPathBase.h"

DESCRIBE(AStarPathBase, Component) {}

DESCRIBE_ENUM(AStarPathBase::AStarResult) { MEMBERS(); }

DESCRIBE_ENUM(AStarPathBase::TileState) { MEMBERS(WALKABLE, UNWALKABLE); }
