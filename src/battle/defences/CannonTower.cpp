#include "battle/defences/CannonTower.h"

DESCRIBE(AntiAirTower, Defence) {}

DESCRIBE(ArcherTower, Defence) {}

DESCRIBE(CannonTower, Defence) {}
