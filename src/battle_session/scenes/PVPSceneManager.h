#pragma once

#include "battle_session/scenes/HighLimitSceneManger.h"

class PVPSceneManager : public HighLimitSceneManger {
 public:
  DESCRIBED(PVPSceneManager)
};
