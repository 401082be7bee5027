#pragma once

#include "game/SceneManager.h"

class HighLimitSceneManger : public SceneManager {
 public:
  DESCRIBED(HighLimitSceneManger)
};
