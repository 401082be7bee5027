#pragma once

#include "battle_session/scenes/HighLimitSceneManger.h"

class BattleSceneManager : public HighLimitSceneManger {
 public:
  DESCRIBED(BattleSceneManager)
};
