/*
 * Builds the friend scene's manager on top of LowLimitSceneManager, whose selection and army
 * methods it inherits.
 */
#pragma once

#include "game/LowLimitSceneManager.h"

class FriendSceneManager : public LowLimitSceneManager {
 public:
  DESCRIBED(FriendSceneManager)
};
