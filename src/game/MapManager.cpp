#include "game/MapManager.h"

DESCRIBE(MapManager, Component) {}
