#include "social/profile/PlayerAvatar.h"

DESCRIBE(PlayerAvatar, NewEventDispatcher) {}
