#include "social/profile/PlayerAvatarTitle.h"

DESCRIBE(PlayerAvatarTitle, NewEventDispatcher) {}
