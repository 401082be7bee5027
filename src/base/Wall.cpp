#include "base/Wall.h"

DESCRIBE_ENUM(WallDirect) { MEMBERS(); }

DESCRIBE(Wall, QELBuilding) {}

DESCRIBE(Wall_TrojansCnf) {}
