#include "game/SpringAnim.h"

DESCRIBE(SpringAnim, TowerAnim) {}
