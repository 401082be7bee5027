#include "base/TownCenterRobComponent.h"

DESCRIBE(TownCenterRobComponent, Component) {}
