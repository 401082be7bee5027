#include "game/LowLimitSceneManager.h"

DESCRIBE(LowLimitSceneManager, SceneManager) {}
