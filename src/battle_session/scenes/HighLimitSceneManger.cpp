#include "battle_session/scenes/HighLimitSceneManger.h"

DESCRIBE(HighLimitSceneManger, SceneManager) {}
