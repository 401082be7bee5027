#include "game/FriendSceneManager.h"

DESCRIBE(FriendSceneManager, LowLimitSceneManager) {}
