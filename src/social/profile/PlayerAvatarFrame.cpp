#include "social/profile/PlayerAvatarFrame.h"

DESCRIBE(PlayerAvatarFrame, NewEventDispatcher) {}
