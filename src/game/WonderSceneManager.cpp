#include "game/WonderSceneManager.h"

DESCRIBE(WonderSceneManager, LowLimitSceneManager) {}
