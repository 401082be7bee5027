#include "battle_session/scenes/ReplaySceneManager.h"

DESCRIBE(ReplaySceneManager, HighLimitSceneManger) {}
