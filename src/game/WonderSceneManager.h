/*
 * Declares WonderSceneManager, a LowLimitSceneManager with a DESCRIBED entry of its own.
 */
#pragma once

#include "game/LowLimitSceneManager.h"

class WonderSceneManager : public LowLimitSceneManager {
 public:
  DESCRIBED(WonderSceneManager)
};
