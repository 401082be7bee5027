#include "battle_session/scenes/BattleSceneManager.h"

DESCRIBE(BattleSceneManager, HighLimitSceneManger) {}
