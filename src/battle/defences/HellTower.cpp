#include "battle/defences/HellTower.h"

DESCRIBE(HellTower, Defence, IConsumer) {}
