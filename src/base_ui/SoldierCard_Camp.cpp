#include "base_ui/SoldierCard_Camp.h"

DESCRIBE(SoldierCard_Camp, Component) {}

DESCRIBE(SoldierCard_Camp_ISoldierCardChange) {}

DESCRIBE(SoldierCard_Camp_ISoldierCardSelect) {}
