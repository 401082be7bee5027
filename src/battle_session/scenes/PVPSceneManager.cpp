#include "battle_session/scenes/PVPSceneManager.h"

DESCRIBE(PVPSceneManager, HighLimitSceneManger) {}
