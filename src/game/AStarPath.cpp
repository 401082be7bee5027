#include "game/AStarPath.h"

DESCRIBE(AStarPath, Component) {}
