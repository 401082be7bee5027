#include "game/BuildingAreaManager.h"

DESCRIBE_ENUM(TileState) { MEMBERS(UNOCCUPIED, OCCUPANCY); }

DESCRIBE(BuildingAreaManager, Component) {}
