#include "battle/defences/BallistaAnim.h"

DESCRIBE(BallistaAnim, TowerAnim) {}
