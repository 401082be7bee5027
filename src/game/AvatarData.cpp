#include "game/AvatarData.h"

DESCRIBE(AvatarData, ObjectData) {}
