#include "game/StorageAnim.h"

DESCRIBE(StorageAnim, ObjectAnim) {}
