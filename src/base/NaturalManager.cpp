#include "base/NaturalManager.h"

DESCRIBE(NaturalManager, Component) {}

DESCRIBE_ENUM(NaturalManager::TileState) { MEMBERS(UNOCCUPIED, OCCUPANCY); }

DESCRIBE(NaturalManager_NaturalLimitedConf) {}
