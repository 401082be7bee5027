#include "battle/units/ArmyViewPrefab.h"

DESCRIBE(ArmyViewPrefab, Component) {}
