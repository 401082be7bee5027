#include "battle/defences/Defence.h"

DESCRIBE(Defence, QELBuilding) {}
