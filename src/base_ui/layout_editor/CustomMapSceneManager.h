#pragma once

#include "game/LowLimitSceneManager.h"

class CustomMapSceneManager : public LowLimitSceneManager {
 public:
  DESCRIBED(CustomMapSceneManager)
};
