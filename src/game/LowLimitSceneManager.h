#pragma once

#include "game/SceneManager.h"

class LowLimitSceneManager : public SceneManager {
 public:
  DESCRIBED(LowLimitSceneManager)
};
