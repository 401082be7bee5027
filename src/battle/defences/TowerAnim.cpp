#include "battle/defences/TowerAnim.h"

DESCRIBE(TowerAnim, ObjectAnim) {}
