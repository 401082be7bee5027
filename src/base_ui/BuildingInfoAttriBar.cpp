#include "base_ui/BuildingInfoAttriBar.h"

DESCRIBE(BuildingInfoAttriBar, Component) {}
