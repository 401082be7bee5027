#include "game/MineAnim.h"

DESCRIBE(MineAnim, StorageAnim) {}
