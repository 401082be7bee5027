#include "base/BuildSceneManager.h"

DESCRIBE(BuildSceneManager, LowLimitSceneManager) {}
