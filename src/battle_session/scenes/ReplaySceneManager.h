#pragma once

#include "battle_session/scenes/HighLimitSceneManger.h"

class ReplaySceneManager : public HighLimitSceneManger {
 public:
  DESCRIBED(ReplaySceneManager)
};
