#include "game/WallAnim.h"

DESCRIBE(WallAnim, ObjectAnim) {}
